using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>Whoever is touched gives way at once, and says something when it was no stroke.</summary>
public sealed class Tickles(Look look) : Component
{
    const float Longest = 0.03f; // way of a tap, in parts of the picture's width

    protected override void Update()
    {
        if (Run.Input.Fingers is not [var finger, ..] || Run.Interface.Has(finger) || Camera.Main is not { } camera) return;
        var isTap = finger.Phase == FingerPhase.Ended && Vector2.Distance(finger.Position, finger.StartPosition) < Run.Screen.Width * Longest;
        if (finger.Phase != FingerPhase.Began && !isTap) return;
        var game = Get<Game>();
        var point = camera.ScreenToWorld(finger.Position, -camera.Object.Position.Z);
        var tile = game.Table.At(point);
        if (!isTap)
        {
            tile?.Get<TileAnimator>().Press();
            Run.Sound.PlayOnce("effects/tap_soft", 0.6f);
        }
        else if (tile != null) Run.Sound.PlayOnce(look.Voices[tile.Power - 1], 0.5f, 1.1f);
        else if (game.Hero.IsAt(point)) game.Hero.Speak();
    }
}
