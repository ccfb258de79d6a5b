namespace Playhouse.Game.Ads;

/// <summary>Where a scene or a panel wants its banner.</summary>
public enum myPlacement { Bottom, Top, NoBanner }

static class Placements
{
    /// <summary>Tells the manager, where there is one.</summary>
    public static void Apply(this myPlacement placement) => ZelvoraAdsManager.Find()?.Place(placement switch
    {
        myPlacement.Top => IBanner.Top,
        myPlacement.Bottom => IBanner.Bottom,
        _ => IBanner.Nowhere,
    });
}
