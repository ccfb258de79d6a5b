using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>Where its scene opens without doors, the picture before it fades away instead of vanishing.</summary>
public sealed class FadesIn : Component
{
    protected override void Wake()
    {
        if (ScreenLOader.Instance is not { IsBusy: true }) Run.Graphics.Dissolve();
    }
}
