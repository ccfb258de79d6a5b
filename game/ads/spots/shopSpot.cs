using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>The spot that puts its icon on an ordinary button, which is hidden until the first has arrived.</summary>
public sealed class shopSpot() : Spot(SpotKind.Shop)
{
    public required Image shopSpotButton;
    public Color color = Color.White;

    public bool shopSpotShow => IsShown;

    protected override SceneObject? Marked => null;

    public static SceneObject Make(Place place)
    {
        var spot = new shopSpot { shopSpotButton = new() };
        return new("Shop Spot Android")
        {
            Components = { new Canvas(), spot },
            Children = { new("Shop icon") { Components = { place, spot.shopSpotButton, new Button(spot.click), new PopIn() } } },
        };
    }

    protected override void Wake()
    {
        shopSpotButton.Tint = color.Fade(0);
        shopSpotButton.Object.Active = false;
        base.Wake();
    }

    protected override void CycleBegins() => Analytics.Log("shopspot", "shopspot", "show");

    /// <summary>Without a new picture the old one stays, and with it the app that a tap opens.</summary>
    protected override void Take(string pictureName, Texture? picture)
    {
        if (picture == null) return;
        myPictureName = pictureName;
        (shopSpotButton.Picture, shopSpotButton.Tint) = (picture, color.Fade(1));
        shopSpotButton.Object.Active = true;
    }

    private protected override Redirect Adapt(Redirect tap) => tap with { Event = ("shopspot", "shopspot_click"), Unchanged = true };
}
