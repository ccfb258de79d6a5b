using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>The face in the ring's middle, which feels with the player.</summary>
public sealed class Flower(Sprite face) : Component
{
    readonly Texture smile = Run.Current.Content.Get<Texture>("rotator/smile"), laugh = Run.Current.Content.Get<Texture>("rotator/laugh");
    readonly Texture oops = Run.Current.Content.Get<Texture>("rotator/oops");

    public void Smile() => face.Picture = smile;

    public void Wonder() => face.Picture = oops;

    public void Laugh() => face.Picture = laugh;

    /// <summary>Gives way as another lollipop arrives.</summary>
    public void Catch()
    {
        Object.StopTweens();
        Object.Scale = new(1.1f, 0.9f, 1);
        Object.ScaleTo(1, 0.35f, Ease.OutBack);
    }
}
