using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>
/// Beside the pointing hand, and together with it: shows what nobody would guess from a tap. As long as the finger stays down, a picture of
/// the baby flies up in a white cloud from behind the hero; then it sinks back. After some rounds the hand goes on alone.
/// </summary>
public sealed class HoldLesson : Component
{
    const float Lands = 0.3f, Holds = 1.6f, Sinks = 0.8f, Rests = 0.2f; // seconds
    const float Lowest = 0.5f, Highest = 2.4f; // units over the hero
    const float Size = 1.9f, Cloud = 3.2f; // units
    const float Behind = 0.6f; // units: the picture behind the hero, and its cloud behind that
    const float Appears = 0.2f; // of the way up
    const float Opacity = 0.5f; // nobody takes it for a second baby
    const int MostRounds = 3;
    const float Far = 1.6f; // how far the finger is lifted

    readonly Sprite baby = new("endless/flying") { Size = new(Size), DrawOrder = 16 };
    readonly Sprite cloud = new(Engine.Run.Current.Graphics.SoftDot) { Size = new(Cloud), DrawOrder = 15 };

    float time;
    int rounds;

    public HoldLesson() => Dream = new("Dream")
    {
        Active = false,
        Components = { baby },
        Children = { new("Cloud") { Position = new(0, 0, Behind), Components = { cloud } } },
    };

    /// <summary>Hangs on the hero.</summary>
    public SceneObject Dream { get; }

    /// <summary>How far the finger is lifted; below 0 it presses, down to -1.</summary>
    public float Lifted => time < Lands ? Far * (1 - time / Lands) : time < Lands + Holds ? -Part : Far * Math.Min(1, (time - Lands - Holds) / Lands);

    /// <summary>Of the time for which the finger stays down.</summary>
    float Part => Math.Clamp((time - Lands) / Holds, 0, 1);

    protected override void SwitchedOff() => (time, rounds, Dream.Active) = (0, 0, false);

    protected override void LateUpdate()
    {
        time += Time.Delta;
        if (time > Lands + Holds + Sinks + Rests) (time, rounds) = (0, rounds + 1);
        var height = Ease.InOutSine.At(Part) * (1 - Ease.InSine.At(Math.Clamp((time - Lands - Holds) / Sinks, 0, 1)));
        Dream.Active = height > 0 && rounds < MostRounds;
        Dream.Position = new(0.1f, float.Lerp(Lowest, Highest, height), Behind);
        baby.Tint = cloud.Tint = Color.White.Fade(Opacity * Math.Min(1, height / Appears));
    }
}
