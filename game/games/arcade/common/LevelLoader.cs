using Playhouse.Engine.Input;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Common;

/// <summary>Changes a game's scene behind a curtain, with an advertisement on the way.</summary>
public sealed class LevelLoader(FramedGame game) : Component
{
    const float LoadDelay = 0.6f; // seconds, in which the curtain falls
    const string SoundLoad = "effects/whoosh_3";

    /// <summary>The scene to which <see cref="LoadLevel"/> leads.</summary>
    public required string LevelName { get; init; }

    /// <summary>A web page of the publisher; none: <see cref="LoadURL"/> opens nothing.</summary>
    public string UrlName { get; init; } = "";

    /// <summary>The Return key leads back to the hub, as the back key does.</summary>
    public bool LeavesByReturn { get; init; }

    public void LoadLevel() => GoTo(LevelName);

    public void RestartLevel() => GoTo(Scenes.Active.Name);

    public void LoadURL()
    {
        Curtain.Fall(game.Curtain, LoadDelay);
        Run.Sound.PlayOnce(SoundLoad);
        Begin(OpenLink());
    }

    protected override void Update()
    {
        if (LeavesByReturn && Run.Input.Down(Key.Return)) ZelvoraController.Leave();
    }

    void GoTo(string scene)
    {
        if (!Way.IsFreeFor(scene)) return;
        Curtain.Fall(game.Curtain);
        Run.Sound.PlayOnce(SoundLoad);
        if (game.AsksAtOnce) AdBreak.Ask(this, _ => Way.To(scene, doors: false, after: LoadDelay));
        else Way.To(scene, doors: false, withBreak: true, after: LoadDelay);
    }

    IEnumerator<Wait> OpenLink()
    {
        yield return Wait.RealSeconds(LoadDelay);
        Run.Device.OpenLink(UrlName);
    }
}
