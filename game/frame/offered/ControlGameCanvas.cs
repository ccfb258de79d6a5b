/*
 * Switches GameCanvas and the two icons to opposite states through Show; Start begins with the
 * icons.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Shows either the game's panel or the icons beside it.</summary>
public sealed class ControlGameCanvas : Component
{
    public required SceneObject GameCanvas;
    public SceneObject? AppSpotAndroidIcon, SocialNetworkIcon;

    protected override void Start() => HideGameCanvas();

    public void ShowGameCanvas() => Show(game: true);

    public void HideGameCanvas() => Show(game: false);

    /// <summary>
    /// The icons are optional and a null one is skipped, but GameCanvas must be set.
    /// </summary>
    void Show(bool game)
    {
        GameCanvas.Active = game;
        if (AppSpotAndroidIcon is { } spot) spot.Active = !game;
        if (SocialNetworkIcon is { } network) network.Active = !game;
    }
}
