/*
 * Throws sparks and plays a soft tap where a finger lands outside the interface. One object serves
 * all touches, so Update moves it to each new touch before it emits.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Every touch of the street answers with a few sparks, also one that is no stroke.</summary>
public sealed class TouchSpark : Component
{
    const float Away = 6; // units before the camera
    const int Sparks = 5;

    public static SceneObject Make() => new("Touch Spark")
    {
        Components =
        {
            new TouchSpark(),
            new Particles("runner/spark")
            {
                PlaysAtOnce = false, Most = 30, Source = Source.Ball, SourceSize = new(0.2f), Speed = (1, 2), Drag = 2, Life = (0.25f, 0.4f),
                Size = (0.16f, 0.34f), Spin = (-200, 200), SizeOverLife = [0.5f, 1, 0], ColorOverLife = [Color.White], Colors = [0xFFE27A, Color.White],
            },
        },
    };

    protected override void Update()
    {
        foreach (var finger in Run.Input.Fingers)
        {
            // Only the frame in which a finger lands counts, so a held or dragged finger sparks
            // once.
            if (finger.Phase != FingerPhase.Began || Run.Interface.Has(finger) || Camera.Main is not { } camera) continue;
            Object.SetParent(camera.Object);
            // A finger has no depth, so the spot is taken 6 units before the camera.
            Object.WorldPosition = camera.ScreenToWorld(finger.Position, Away);
            Get<Particles>().Emit(Sparks);
            Run.Sound.PlayOnce("effects/tap_soft");
        }
    }
}
