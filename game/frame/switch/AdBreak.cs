using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>
/// Asks for an advertisement and goes on when it is over, however long that takes; at once when there is nobody to ask.
/// From the request to its answer game time stands still, and no finger and no key reaches the game.
/// Every request waits on an object of its own, so that no other answer is taken for it.
/// </summary>
public sealed class AdBreak : Component
{
    /// <summary>Depth of the immediate interface: advertisements lie here or in front of it, all else behind.</summary>
    public const int Depth = -100_000_000;

    const string Player = "ZelvoraVideoAds";
    const float Patience = 0.4f; // seconds until a spinner tells that something will come
    const float Longest = 200; // seconds until the game goes on without an answer

    static readonly PerRun<List<AdBreak>> waiting = new(static () => []);

    Component asker = null!;
    Action<bool> then = null!;
    float askedAt, waited;

    /// <summary>Somebody waits for an advertisement to end.</summary>
    public static bool IsUnderWay => waiting.Value.Count > 0;

    /// <param name="then">Goes on; told whether an advertisement was seen. Not called when the asker has been removed.</param>
    /// <param name="instant">Also soon after the last one.</param>
    public static void Ask(Component asker, Action<bool> then, bool instant = false)
    {
        if (Scenes.Find(Player) is not { } player)
        {
            then(false);
            return;
        }
        var request = new AdBreak { asker = asker, then = then };
        var own = new SceneObject("Ad break") { Components = { request } };
        Scenes.Place(own);
        own.Keep();
        waiting.Value.Add(request);
        player.Send(instant ? "ZelvoraShowVideoAdInstant" : "ZelvoraShowVideoAd", own);
    }

    /// <summary>What shows now stays until whoever plays has closed it.</summary>
    public static void WaitForPlayer()
    {
        foreach (var request in waiting.Value) request.waited = 0;
    }

    /// <summary>The player shows one advertisement at a time and answers who asked last; whoever has waited longer goes on too.</summary>
    public void ZelvoraVideoAdFinished(bool seen)
    {
        var answered = waiting.Value.GetRange(0, waiting.Value.IndexOf(this) + 1);
        foreach (var request in answered) request.End();
        foreach (var request in answered) request.GoOn(seen);
    }

    protected override void SwitchedOn()
    {
        askedAt = Time.RealNow;
        Time.Hold(this);
        Run.Input.CoveredUpTo = Depth;
        Run.BackKey.Listen(this, BackOrder.Advertisement + 1, static () => true);
    }

    protected override void SwitchedOff()
    {
        if (!IsUnderWay) Run.Input.CoveredUpTo = null;
    }

    protected override void Update()
    {
        waited += Time.RealDelta; // not the time in which the window is minimised
        if (Scenes.FindAny(Player) != null && waited < Longest) return;
        End();
        GoOn(false);
    }

    /// <summary>As long as the game is heard, no advertisement has begun. The doors show themselves that something goes on.</summary>
    protected override void DrawGui()
    {
        if (Time.RealNow < askedAt + Patience || Run.Sound.Paused || ScreenLOader.Instance is { IsBusy: true }) return;
        Gui.Depth = Depth + 1;
        Spinner.Draw(Run.Content.Get<Texture>("ui/spinner"), Run.Content.Get<Texture>("ui/round_cream"));
    }

    void End()
    {
        waiting.Value.Remove(this);
        Object.RemoveNow();
    }

    void GoOn(bool seen)
    {
        if (asker != null) then(seen);
    }
}
