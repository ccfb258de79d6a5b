/*
 * Pops up the picture of a word, lets it drift upwards and shrinks it away. Show sets the picture
 * and starts the age at zero; LateUpdate works out size and place from that age until the time is
 * up, then clears the picture.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>What the baby shouts jumps up over the board in big letters, and is gone before the chips lie still.</summary>
public sealed class Cheer(Pictures pictures) : Component
{
    const float ComeTime = 0.3f, LeaveTime = 0.18f, Lean = 5;
    const float Rise = 70; // canvas units a second

    /// <summary>
    /// An age this high counts as over, so nothing shows until Show is called.
    /// </summary>
    float age = float.MaxValue, lasts, size;

    public static Cheer main => Scenes.GetAny<Cheer>();

    public static SceneObject Make(Pictures pictures) => Widgets.Item("Cheer", Widgets.At(0, -170, 760, 300), new Image(), new Cheer(pictures));

    public void Show(string word, float seconds = 1, float scale = 1)
    {
        (Get<Image>().Picture, age, lasts, size) = (pictures[word], 0, seconds, scale);
        Object.Turn = new(0, 0, Random.Between(-Lean, Lean));
    }

    /// <summary>
    /// Drops a word that was still on show when the object was switched off.
    /// </summary>
    protected override void SwitchedOn() => age = float.MaxValue;

    protected override void LateUpdate()
    {
        if (age >= lasts)
        {
            Get<Image>().Picture = null;
            return;
        }
        age += Time.RealDelta;
        // For a word of one second, growing ends at 0.3 and shrinking starts at 0.82.
        var (come, left) = (Math.Min(1, age / ComeTime), Math.Clamp((lasts - age) / LeaveTime, 0, 1));
        Object.Scale = new(size * Ease.OutBack.At(come) * Ease.OutBack.At(left));
        // Set from the age and not added up, so each word starts from the same place.
        Object.Position = new Vector3(0, -Rise * age, 0);
    }
}
