using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>A hand on the page that slides to its button and back.</summary>
public sealed class moveButtonHand : Component
{
    const float Way = -70;

    public float secondsForOneLength = 1;

    Vector3 frometh;

    protected override void Start() => frometh = Object.Position;

    protected override void Update()
    {
        var way = 1 - MathF.Abs(Time.Now / secondsForOneLength % 2 - 1);
        Object.Position = frometh + new Vector3(Way * way * way * (3 - 2 * way), 0, 0);
    }

    public void stopHandMinimize() => Object.Remove();
}
