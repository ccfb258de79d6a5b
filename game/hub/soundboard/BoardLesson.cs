using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>Nobody plays? Then a pad is pressed as if by magic, and everybody sees what pads are for.</summary>
public sealed class BoardLesson : Component
{
    const float FirstPause = 1.3f, Patience = 5.5f; // seconds

    public required SceneObject[] Pads { get; init; }

    /// <summary>Wonders which one it was.</summary>
    public required BabyLife Baby { get; init; }

    float next;

    protected override void Start() => next = Time.Now + FirstPause;

    protected override void Update()
    {
        if (ScreenLOader.Instance is { IsBusy: true }) next = Time.Now + FirstPause;
        if (Run.Input.Holding) next = Time.Now + Patience;
        if (Time.Now < next) return;
        next = Time.Now + Patience;
        var pad = Random.Pick(Pads);
        pad.Get<Button>()!.Push();
        Baby.LookAt(Run.Interface.PlaceOf(pad));
    }
}
