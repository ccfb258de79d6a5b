using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>Says where its scene has the banner: when it opens, and whenever another scene becomes the active one.</summary>
public sealed class ZelvoraBannerController : Component
{
    public myPlacement adPlacement;

    /// <summary>A family app has no banner here.</summary>
    public bool DeactivateOnFamilyApp;

    public static SceneObject Make(myPlacement placement) => new("Banner place") { Components = { new ZelvoraBannerController { adPlacement = placement } } };

    public void SetPlacement(string adplace)
    {
        adPlacement = adplace switch
        {
            IBanner.Top => myPlacement.Top,
            IBanner.Bottom => myPlacement.Bottom,
            IBanner.Nowhere => myPlacement.NoBanner,
            _ => adPlacement,
        };
        adPlacement.Apply();
    }

    public void OnMyLevelWasLoaded(LoadedScene level) => adPlacement.Apply();

    protected override void Wake()
    {
        Scenes.Changed += OnMyLevelWasLoaded;
        if (DeactivateOnFamilyApp && GlobalVariables.Find() is { familyApp: true }) adPlacement = myPlacement.NoBanner;
        adPlacement.Apply(); // a scene becomes the active one before its objects wake
    }

    protected override void WhenRemoved() => Scenes.Changed -= OnMyLevelWasLoaded;
}
