/*
 * Photographs the start of each match through a camera of its own. Start gives that camera a
 * target to draw into, but switches it off in a run without graphics. Update watches for the puck
 * being placed and calls Init, whose routine waits and then puts the target's pixels on the sprite
 * of the same object.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

namespace Playhouse.Stage.Arcade;

/// <summary>Shows on its sprite what a camera saw half a second after a match began.</summary>
public sealed class ScreenTexture(Camera hockeyTableCameraRenderTexture) : Component
{
    const float Delay = 0.5f; // seconds
    const int Width = 320, Height = 480;

    bool wasPlacing;

    public void Init() => Begin(WaitBeforeGetRenderTexture(Delay));

    public IEnumerator<Wait> WaitBeforeGetRenderTexture(float seconds)
    {
        yield return Wait.Seconds(seconds);
        if (GetRenderTextureAs2D() is { } copy) Get<Sprite>().Picture = copy;
    }

    /// <summary>Null in a run that draws nothing.</summary>
    public Texture? GetRenderTextureAs2D() =>
        hockeyTableCameraRenderTexture.Target is { } target ? Texture.FromPixels(target.Width, target.Height, target.Read()) : null;

    protected override void Start()
    {
        if (Run.Graphics.Gpu != null) hockeyTableCameraRenderTexture.Target = new(Width, Height);
        hockeyTableCameraRenderTexture.Enabled = hockeyTableCameraRenderTexture.Target != null;
    }

    protected override void Update()
    {
        var game = Scenes.Get<Game.Games.Arcade.ZelvoraAirHockey_InApp.Game>();
        // The sum of both scores keeps this to a match's beginning: at 1:0 the puck is placed
        // again, but no photo is taken.
        var isPlacing = game.gameTable.ActiveInTree && PlayerGate.IsPlacingPuck && game.playerOneScore + game.playerTwoScore == 0;
        if (isPlacing && !wasPlacing) Init();
        // Remembered so that Init starts once as placing begins, not again on each update while it
        // lasts.
        wasPlacing = isPlacing;
    }
}
