using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>Nobody is hurt: after a hit the baby floats up to the child in a soap bubble and waves, and one toy after another comes to cheer it up.</summary>
/// <param name="from">Seconds after the hit at which it is first seen.</param>
/// <param name="until">Seconds after the hit at which the page at the end opens.</param>
public sealed class Bubble(float from, float until, SceneObject[] toys) : Component
{
    const float Size = 0.85f, SideEdge = 10, FarEdge = 5;
    const float Room = 7.6f; // units of the picture's shorter side that are seen around it in the end
    const float Approach = 1.5f; // seconds
    const float ToySize = 1.05f;

    static readonly StateMachine waving = new() { States = { new("Wave", "action_8") } };

    Vector3 start;
    float since;

    /// <param name="high">Where it comes from.</param>
    public static SceneObject Make(float from, float until, float high)
    {
        var (baby, skin) = (GuestBaby.Make(waving), Effects.Bubble());
        (baby.Scale, baby.Position) = (new(Size), new(0, -1.1f, 0));
        (skin.Active, skin.Position) = (true, default);
        var toys = Toys.Round(new(2.75f, 1.95f), ToySize);
        var flight = new MotionClip("Flight")
        {
            Curves =
            {
                {
                    Property.Scale,
                    (0, new Vector3(0.01f)), (from, new Vector3(0.01f)), (from + 0.35f, Vector3.One), (until - 0.2f, Vector3.One),
                    (until, new Vector3(0.01f))
                },
                { Property.Y, (from, high), (from + Approach, -0.5f), ((from + Approach + until) / 2, -0.25f), (until, -0.5f) },
            },
        };
        var party = new SceneObject("Flight") { Components = { new ClipPlayer(flight) }, Children = { baby, skin } };
        foreach (var toy in toys)
        {
            party.Children.Add(toy);
            foreach (var look in toy.AllBelow<MeshVisual>(alsoInactive: true)) look.CastsShadow = false;
        }
        return new("Bubble") { Active = false, Components = { new AudioSource(), new Bubble(from, until, toys) }, Children = { party } };
    }

    /// <summary>Begins where the baby was hit, well within view.</summary>
    public static void Carry(Vector3 from)
    {
        if (Scenes.FindAny<Bubble>() is not { Object: { Active: false } bubble }) return;
        bubble.Position = new(Math.Clamp(from.X, -SideEdge, SideEdge), 1.1f, MathF.Min(from.Z, FarEdge));
        bubble.Active = true;
    }

    protected override void SwitchedOn()
    {
        (start, since) = (Object.Position, Time.Now);
        Begin(CheerUp());
    }

    protected override void LateUpdate()
    {
        if (Camera.Main is not { } camera) return;
        var part = Math.Clamp((Time.Now - since - from) / Approach, 0, 1);
        part *= part * (3 - 2 * part);
        var view = 2 * MathF.Tan(camera.FieldOfView * MathF.PI / 360) * MathF.Min(1, (float)Run.Screen.Width / Run.Screen.Height);
        Object.Position = Vector3.Lerp(start, camera.Object.WorldPosition + camera.Object.Forward * (Room / view), part);
        Object.Turn = camera.Object.Turn * part;
    }

    IEnumerator<Wait> CheerUp()
    {
        yield return Wait.Seconds(from + Approach / 2);
        var gap = (until - from - Approach) / toys.Length;
        for (var i = 0; i < toys.Length; i++)
        {
            toys[i].Active = true;
            Get<AudioSource>().PlayOneShot($"effects/combo_{i + 1}", 0.7f);
            yield return Wait.Seconds(gap);
        }
    }
}
