using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.Common;

/// <summary>On the picture of a button: switches the song off and on. The picture is pale while it is silent.</summary>
public sealed class MusicSwitch(FramedGame game) : Component
{
    const float Pale = 0.5f;

    public void ToggleSound()
    {
        GlobalMusic.Volume = GlobalMusic.Volume == 0 ? game.LoudAgain : 0;
        Show();
    }

    protected override void SwitchedOn() => Show();

    void Show()
    {
        var picture = Get<Image>();
        picture.Tint = picture.Tint.Fade(GlobalMusic.Volume == 0 ? Pale : 1);
    }
}
