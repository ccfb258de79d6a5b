/*
 * Scales a picture to the screen, puts it at one of nine places and draws it on a strip as wide as
 * the screen. Start keeps the object through scene changes and works out the place once; DrawGui
 * reads it at each drawing. Update removes the banner in the scenes that QuitButtonController
 * lists.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;

namespace Playhouse.Stage.Kit;

/// <summary>A banner to try a game's layout with. It stays from scene to scene and leads to the store's page of another game.</summary>
public sealed class ZelvoraTestBanner(string picture) : Component
{
    const int Depth = -1100000;
    const float StripRim = 2; // pixels

    readonly Texture houseAdBanner = Run.Content.Get<Texture>(picture);
    float adBackgroundY;

    public BannerPlaces Places;

    /// <summary>In the banner's own pixels, as its size is.</summary>
    public int marginOverall, marginLeft, marginRight, marginTop, marginBottom;

    public float houseAdBannerSizeWidth = 320, houseAdBannerSizeHeight = 50;

    /// <summary>Where it is on the screen; worked out once.</summary>
    public Area rectIcon { get; private set; }

    protected override void Wake()
    {
        // The kept banner outlives its scene, so loading that scene again can bring a second one,
        // which gives way here.
        if (Scenes.All<ZelvoraTestBanner>().Count > 1) Object.Remove();
    }

    protected override void Start()
    {
        Object.Keep();
        CreateHouseAdBanner(new(Run.Screen.Width, Run.Screen.Height), new(houseAdBanner.Width, houseAdBanner.Height));
    }

    public void CreateHouseAdBanner(Vector2 screen, Vector2 pictureSize)
    {
        // The longer screen side is set against the picture's height, the shorter against its
        // width, so turning the screen changes nothing. A 1280 by 720 screen and a 640 by 100
        // picture give min(12.8, 1.125) = 1.125, and 320 by 50 becomes 360 by 56.25.
        var myProportion = Math.Min(Math.Max(screen.X, screen.Y) / pictureSize.Y, Math.Min(screen.X, screen.Y) / pictureSize.X);
        var size = new Vector2(houseAdBannerSizeWidth, houseAdBannerSizeHeight) * myProportion;
        rectIcon = new(0, 0, size.X, size.Y);
        if (Places == BannerPlaces.None) return;

        // The highest set bit picks the place, three to a row: 32 is bit 5, so row 1 and column 2,
        // mid-height on the right. None has to return earlier, as Log2(0) is 0 and would pass for
        // the first place.
        var (row, column) = Math.DivRem(BitOperations.Log2((uint)Places), 3);
        var first = new Vector2(marginOverall + marginLeft, marginOverall + marginTop) * myProportion;
        var last = screen - size - new Vector2(marginOverall + marginRight, marginOverall + marginBottom) * myProportion;
        Vector2[] corners = [first, (screen - size) / 2, last];
        rectIcon = rectIcon with { X = corners[column].X, Y = corners[row].Y };
        adBackgroundY = row == 0 ? 0 : rectIcon.Y;
    }

    protected override void Update()
    {
        if (QuitButtonController.AdScenes.Contains(Scenes.Active.Name)) Object.Remove();
    }

    protected override void DrawGui()
    {
        Gui.Depth = Depth;
        var strip = new Area(0, adBackgroundY - StripRim, Gui.Width, rectIcon.Height + 2 * StripRim);
        Gui.Fill(strip, 0x000000);
        // The single | calls both controls even when the first is pressed.
        var isPressed = Gui.Button(rectIcon, houseAdBanner) | Gui.HiddenButton(strip);
        if (isPressed && Publisher.Current.OtherAppId != "") Run.Device.OpenLink("market://details?id=" + Publisher.Current.OtherAppId);
    }
}
