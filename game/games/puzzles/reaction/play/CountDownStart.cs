/*
 * Runs the count from a clip, whose events call the methods here by name. Each of the three whole
 * seconds sets a number, ticks and starts a new beat of the scale. The last event switches the
 * object off.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Puzzles.ReactionGame;

/// <summary>Three, two, one: its clip counts.</summary>
public sealed class CountDownStart : Component
{
    /// <summary>Ends shortly before the first picture comes.</summary>
    public static readonly MotionClip Clip = new("Count down")
    {
        Length = 2.95f,
        Curves = { { Property.Scale, [.. Enumerable.Range(0, 3).SelectMany(static second => Beat(second))] } },
        Events =
        {
            { 0, nameof(ChangeNumber), 3 }, { 1, nameof(ChangeNumber), 2 }, { 2, nameof(ChangeNumber), 1 }, { 2.9f, nameof(DisAppear) },
        },
    };

    readonly Clip countDownClip = Run.Content.Get<Clip>("effects/count_tick");

    public void ChangeNumber(int number)
    {
        Get<Label>().Set(number);
        Run.Sound.PlayOnce(countDownClip);
    }

    public void DisAppear() => Object.Active = false;

    /// <summary>
    /// Keys must stay in order across beats: the one from second 2 ends at 2.85, before DisAppear
    /// at 2.9.
    /// </summary>
    static CurveKey[] Beat(float second) =>
    [
        (second, new Vector3(0.3f), Ease.Hold), (second + 0.18f, new Vector3(1.2f)), (second + 0.32f, Vector3.One),
        (second + 0.85f, new Vector3(0.9f)),
    ];
}
