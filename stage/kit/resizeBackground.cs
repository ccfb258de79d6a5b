using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Kit;

/// <summary>Narrows a background, once, for pictures that are narrower than the one that it was made for.</summary>
public sealed class resizeBackground : Component
{
    public int calcHeight = 800, calcWidth = 480;

    /// <summary>False: it also widens.</summary>
    public bool bestFit = true;

    protected override void Start()
    {
        var stretch = (float)Run.Screen.Width / Run.Screen.Height / ((float)calcWidth / calcHeight);
        if (!bestFit || stretch <= 1) Object.Scale *= new Vector3(stretch, 1, stretch);
    }
}
