using System.Globalization;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>For developers: how long pictures take, and a choice of how many there are.</summary>
public sealed class FrameTimes(Label FPS) : Component
{
    float deltaTime;

    /// <summary>A picture for each sync of the screen.</summary>
    public void VSynchOne() => Run.FpsLimit = 0;

    /// <summary>A picture for every second sync of a usual screen.</summary>
    public void VSynchTwo() => Run.FpsLimit = 30;

    protected override void Update()
    {
        deltaTime += (Time.FrameTime - deltaTime) * 0.1f;
        FPS.Text = string.Create(CultureInfo.InvariantCulture, $"{deltaTime * 1000:0.0} ms ({1 / deltaTime:0.} fps)");
    }
}
