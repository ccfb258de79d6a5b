using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Puzzles.Common;

/// <summary>The sound switch: its own picture is seen while sounds are on, its first child while they are off.</summary>
public sealed class ButtonSound : Component
{
    public static bool isEnabled => AudioController.Instance.areSoundsEnabled;

    public void ButtonAction()
    {
        AudioController.Instance.areSoundsEnabled = !isEnabled;
        Show();
    }

    protected override void Wake() => Show();

    void Show()
    {
        Get<Sprite>().Enabled = isEnabled;
        Object.Children[0].Active = !isEnabled;
    }
}
