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

    bool isLoading;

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
        Begin(Soon(() => Run.Device.OpenLink(UrlName)));
    }

    /// <summary>Without curtain and advertisement, also from a pause.</summary>
    public static void LoadNow(string scene)
    {
        Time.Scale = 1;
        Scenes.Load(scene);
    }

    /// <summary>Who has chosen a scene gets there, however many keys are pressed meanwhile.</summary>
    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Doors, () => isLoading);

    protected override void SwitchedOff() => Run.BackKey.Leave(this);

    protected override void Update()
    {
        if (LeavesByReturn && !isLoading && Run.Input.Down(Key.Return)) ZelvoraController.Leave();
    }

    void GoTo(string scene)
    {
        if (isLoading || ScreenLOader.Instance is { IsBusy: true }) return;
        isLoading = true;
        Curtain.Fall(game.Curtain);
        Run.Sound.PlayOnce(SoundLoad);
        if (game.AsksAtOnce) AdBreak.Ask(this, _ => Begin(Soon(Load)));
        else Begin(Soon(() => AdBreak.Ask(this, _ => Load())));

        void Load() => Scenes.LoadInBackground(scene);
    }

    IEnumerator<Wait> Soon(Action then)
    {
        Time.Scale = 1;
        yield return Wait.RealSeconds(LoadDelay); // a tip may stop the game once more
        then();
    }
}
