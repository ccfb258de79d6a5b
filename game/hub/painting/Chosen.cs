using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Painting;

/// <summary>Shows that a pot or a tool is the chosen one: it grows, rocks, and gets a rosette behind it.</summary>
public sealed class Chosen(Func<bool> isChosen, SceneObject rosette, Image face) : Component
{
    const float Growth = 0.1f, Speed = 14;
    const float Rock = 5, RockSpeed = 3.2f, RosetteSpeed = 18; // degrees, radians a second, degrees a second

    readonly Texture? usual = face.Picture;
    float part;

    /// <summary>What it looks like while it is chosen, if it has another face.</summary>
    public Texture? Glad { get; init; }

    protected override void Update()
    {
        var now = isChosen();
        part = float.Lerp(part, now ? 1 : 0, Speed * Time.Delta);
        face.Picture = now ? Glad ?? usual : usual;
        face.Object.Scale = new Vector3(1 + Growth * part);
        face.Object.Turn = new(0, 0, Rock * part * MathF.Sin(Time.Now * RockSpeed));
        rosette.Active = part > 0.5f;
        rosette.Scale = new Vector3(part);
        rosette.Turn = new(0, 0, Time.Now * RosetteSpeed % 360);
    }
}
