using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Tells the points of the visit on its object's label, once.</summary>
public sealed class ReadPoints : Component
{
    protected override void Start()
    {
        Get<Label>().Text = "Points: " + Points.Value;
        Points.Value = 0;
    }
}
