using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>How much there is of something: its picture, which reaches over the left end, and a number.</summary>
public sealed class Pill : SceneObject
{
    readonly Box ground;

    /// <param name="place">Everything else goes by its height, and the number takes what width there is.</param>
    public Pill(string name, Image picture, Label number, Place place) : base(name)
    {
        var height = place.Size.Y;
        ground = new(Palette.Cream) { Radius = height / 2, Rim = height * 0.075f };
        foreach (var component in new Component[] { place, ground, new PopIn { Delay = 0.1f } }) Components.Add(component);
        var beside = new Place
        {
            Min = Vector2.Zero, Max = Vector2.One, Offset = new Vector2(0.38f, -0.04f) * height, Size = new Vector2(-1.12f, -0.14f) * height,
        };
        Children.Add(new("Picture") { Components = { new Place(Anchor.Left, height * 1.08f, height * 1.08f, height * -0.12f, height * -0.04f), picture } });
        Children.Add(new("Number") { Components = { beside, number } });
    }

    public Pill(string name, string picture, Label number, Place place) : this(name, new Image(picture), number, place) { }

    public Color Color { init => ground.Color = value; }
}
