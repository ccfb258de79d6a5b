using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>What the start scene shows over its logo: the version, a spinner while it waits, then the advertisement with its places to tap.</summary>
public sealed partial class CallJavaBridge
{
    const int SpinnerPasses = 10;

    // Units of a picture whose long side has 480 pixels. A sharper picture has the same places.
    const float LongSide = 480;
    const float CloseSize = 20, CloseReach = 30, BandEnd = 415, StripStart = 416, SidewaysTop = 25;
    const float SmallestClose = 48; // pixels of the screen

    /// <summary>Shows the advertisement, on a canvas with a background that is switched off until then.</summary>
    public required Image Poster;

    readonly Texture loadingImage = Run.Content.Get<Texture>("ui/spinner");
    readonly Texture spinnerGround = Run.Content.Get<Texture>("adverts/spinner_ground");
    readonly Texture exitButton = Run.Content.Get<Texture>("ui/close");

    TextStyle versionStyle = new(1, new Color(0.3f, 0.3f, 0.3f));
    string versionLabel = "";
    Texture? preAdImage;
    int waitFrames;
    bool isLeaving;

    /// <summary>A slow machine does not draw the advertisement while the next scene is made ready.</summary>
    bool StopShowingPread;

    protected override void DrawGui()
    {
        if (StopShowingPread) HidePicture();
        if (stopGUI || ScreenLOader.Instance is { IsBusy: true }) return;
        DrawVersion();
        if (isLeaving) return;
        if (preAdImage == null || ++waitFrames <= SpinnerPasses)
        {
            Spinner.Draw(loadingImage, spinnerGround);
            return;
        }
        Poster.Picture = preAdImage;
        Poster.Object.Parent!.Active = true;
        DrawButtons(preAdImage);
    }

    void ShowLogo() => logo.Active = true;

    void Present(Texture picture)
    {
        ShowLogo();
        preAdImage = picture;
    }

    void HidePicture()
    {
        preAdImage = null;
        Poster.Object.Parent!.Active = false;
    }

    void DrawVersion()
    {
        versionStyle = AdScreen.SmallPrint(versionStyle);
        var (size, upright) = (versionStyle.Size, Gui.Matrix);
        if (!AdScreen.IsLandscape)
        {
            Gui.Label(new(0, Gui.Height - size - 1, 200, size), versionLabel, Anchor.Left, versionStyle);
            return;
        }
        Gui.Rotate(90, ScreenGrid.Size);
        Gui.Label(new(Gui.Width - 7 * size, Gui.Height, 200, 50), versionLabel, Anchor.TopLeft, versionStyle);
        Gui.Matrix = upright;
    }

    void DrawButtons(Texture picture)
    {
        var (width, height) = (Gui.Width, Gui.Height);
        var myProportion = ScreenGrid.Proportion(picture);
        var unit = myProportion * Math.Max(1, Math.Max(picture.Width, picture.Height) / LongSide);
        var corner = Math.Max(unit, SmallestClose / CloseSize);
        var (middle, top) = (height / 2, height / 2 - myProportion * (picture.Height / 2));
        var isSideways = AdScreen.IsLandscape;

        var opens = isSideways ? Band(SidewaysTop * unit, middle) : Band(middle, top + BandEnd * unit);
        var goesOn = Band(isSideways ? middle : top + StripStart * unit, height);
        Gui.Picture(Corner(CloseSize), exitButton);
        if (Gui.Pressed(Corner(isSideways ? CloseSize : CloseReach))) Continue();
        else if (Gui.Pressed(opens)) Begin(getRedirect(Script.PreAdTap.Address, myPictureName));
        else if (Gui.Pressed(goesOn)) Continue();

        Area Band(float from, float to) => new(0, from, width, to - from);
        Area Corner(float size) => new(width - (size + 1) * corner, corner, size * corner, size * corner);
    }
}
