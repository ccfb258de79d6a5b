using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>On the object "Zelvora_Orientation": the shape of a scene's picture where it differs from the scene's own.</summary>
public sealed class Zelvora_Orientation : Component
{
    public ZGP_OrientationType orientationType = ZGP_OrientationType.Both;

    /// <summary>The shape that the active scene asks for.</summary>
    public static ZGP_OrientationType OfActiveScene => Scenes.Find(nameof(Zelvora_Orientation)) is { } item && item.Find<Zelvora_Orientation>() is { } own
        ? own.orientationType
        : Scenes.Active.Orientation switch
        {
            Orientation.Portrait => ZGP_OrientationType.Portrait,
            Orientation.Landscape => ZGP_OrientationType.Landscape,
            _ => ZGP_OrientationType.Both,
        };

    protected override void Wake()
    {
        if (!Run.Device.IsHandheld) return;
        Run.Screen.Orientation = orientationType switch
        {
            ZGP_OrientationType.Portrait => Orientation.Portrait,
            ZGP_OrientationType.Landscape => Orientation.Landscape,
            _ => Orientation.Any, // stays as it is
        };
    }
}
