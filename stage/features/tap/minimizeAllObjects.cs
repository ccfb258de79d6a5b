using System.Numerics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.BoxTap;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Stage.Features.Tap;

/// <summary>Takes its own object away when the present is tapped from close by.</summary>
public sealed class minimizeAllObjects : Component
{
    const string bombSound1 = "effects/party";

    /// <summary>Of what was tapped last.</summary>
    public Vector3 objectposition;

    public void startGenerate()
    {
        clickdetecting_csharp.Here.Play(bombSound1);
        Object.Remove();
        Named.HideLessonHands();
    }

    protected override void Update()
    {
        if (NearTap.Hit() is not { } hit) return;
        objectposition = hit.WorldPosition;
        if (hit.Name == "MoreObjectsGenerator") startGenerate();
    }
}
