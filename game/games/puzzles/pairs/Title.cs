/*
 * Keeps the title's picture and place in step with the game's state, which it looks at anew in
 * each LateUpdate. A press only sets the state to MENU; the next LateUpdate does the rest.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Puzzles.ZelvoraInAppMemory;

/// <summary>The game's title over the menu; during play a small picture that leads back there.</summary>
public sealed class Title : ButtonAct
{
    public required Texture menuTexture, gamePlayTexture;

    /// <summary>Where it stands on the two screens.</summary>
    public required SceneObject menuPlace, gamePlayPlace;

    public override void ButtonAction()
    {
        Game.Instance.state = Game.State.MENU;
    }

    protected override void LateUpdate()
    {
        var (picture, place) = Game.Instance.state == Game.State.MENU ? (menuTexture, menuPlace) : (gamePlayTexture, gamePlayPlace);
        var arrival = Object.GetAbove<Lively>();
        var holder = arrival.Object.Parent!;
        (holder.Position, holder.Scale) = (place.WorldPosition, place.WorldScale);
        var sprite = Get<Sprite>();
        // The place is followed in each frame, but the touch area and the arrival change only
        // together with the picture.
        if (sprite.Picture == picture) return;
        sprite.Picture = picture;
        var touch = Get<InputController>();
        (touch.width, touch.height) = (sprite.DrawnSize.X, sprite.DrawnSize.Y);
        arrival.Arrive();
    }
}
