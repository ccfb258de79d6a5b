/*
 * Light places a flame in front of a point and returns its component, by which the caller can
 * later send it off. Until StartFireballMovement is called the flame stays where it is; from then
 * on Update moves it towards the target and removes it on arrival.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>A flame on the head of a box that an eater reaches for. When the box is eaten it flies into the eater's mouth.</summary>
public sealed class fireBallManager : Component
{
    const float FBspeed = 10, Flight = 1;

    SceneObject? targetPosition;
    bool FBenabled;

    public static fireBallManager Light(Vector3 at, float size)
    {
        var fire = new fireBallManager();
        Run.Current.Scenes.Place(new("Fireball")
        {
            Position = TapScene.InFrontOf(at),
            Components =
            {
                fire,
                new Particles("tapgame/crumb")
                {
                    Rate = 40, Source = Source.Box, SourceSize = new(0.34f * size, 0.06f, 0.05f), Life = (0.2f, 0.42f), Speed = 0.1f, Size = (0.2f * size, 0.36f * size), Gravity = new(0, 5 * size, 0), InWorld = true, Most = 20,
                    Colors = [0xFF8C1A, 0xFFC21A, 0xF2603A], SizeOverLife = [0.8f, 1, 0], ColorOverLife = [Color.White], DrawOrder = 5,
                },
            },
        });
        return fire;
    }

    public void StartFireballMovement(SceneObject endPosition)
    {
        (targetPosition, FBenabled) = (endPosition, true);
        // Sets a time limit of one second, so a flame that can't catch up with its target doesn't
        // linger.
        Object.Remove(Flight);
    }

    protected override void Update()
    {
        if (!FBenabled || targetPosition == null) return;
        // Measured anew in each frame, so the flame follows a target that moves.
        var way = TapScene.InFrontOf(targetPosition.WorldPosition) - Object.Position;
        var step = FBspeed * Time.Delta;
        // Prevents overshooting: with a step of 0.2, a flame that is 0.15 away is removed and not
        // moved.
        if (way.Length() > step) Object.Position += Vector3.Normalize(way) * step;
        else Object.Remove();
    }
}
