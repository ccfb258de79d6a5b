using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>Shows the chosen picture on the button that leafs on to the next one. With numbers there is nothing to choose.</summary>
public sealed class PictureChooser(Sprite picture) : Component
{
    protected override void SwitchedOn() => Object.Children[0].Active = Game.Instance.mode == Game.Mode.Pictures;

    protected override void LateUpdate()
    {
        if (picture.Picture == Game.Instance.CurrentPicture) return;
        picture.Picture = Game.Instance.CurrentPicture;
        picture.Object.GetAbove<Lively>().Arrive();
    }
}
