using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>Below the advertisement player: keeps the picture of one of the publisher's other apps ready, and spins it in when it is told to.</summary>
public sealed class zelvoraInterstitial : Component
{
    const float ListTimeout1 = 2, ListTimeout2 = 5, TapTimeout1 = 2, TapTimeout2 = 7; // seconds
    const float FirstDivisor = 1000, Growth = 1.2f, Turn = 25, StepTime = 0.03f;
    const float PartOfScreen = 0.9f;

    // Units of a picture whose long side has 1024 pixels. A sharper picture has the same places.
    const float LongSide = 1024, CloseSize = 60, CloseReach = 100;
    const float SmallestClose = 48; // pixels of the screen

    const string Sideways = "_landscape";

    static readonly PictureStore store = PictureStore.Interstitials;

    readonly Texture closeButton = Run.Content.Get<Texture>("ui/close");
    readonly CanvasBlock canvases = new();

    Routine? fetching;
    Texture? ImagePortrait, ImageLandscape;
    string orientation = "";
    bool started;
    float sizeInterstitial, rotAngle, savedTime;

    /// <summary>In front of icons, banners and spinners.</summary>
    const int SetToFront = AdBreak.Depth;

    /// <summary>Both pictures are fetched, not only the one for the screen's present shape.</summary>
    public bool autoRotateScreenOrientation;

    public bool debugMessages;

    /// <summary>Set by the player: it begins to fetch.</summary>
    public bool interstitialActive;

    /// <summary>The name of the pictures that are ready; "": none.</summary>
    public string isReady = "";

    /// <summary>It is on the screen.</summary>
    public bool readyToShow;

    /// <summary>The name of the pictures that show.</summary>
    public string myRedirectFilename = "";

    bool HasArrived => sizeInterstitial <= 1;

    bool ScreenHasTurned => orientation == AdScreen.Landscape ? AdScreen.IsPortrait : orientation == AdScreen.Portrait && AdScreen.IsLandscape;

    Log? Debug => debugMessages ? Log : null;

    public void showZvInterstitial()
    {
        if (isReady == "") return;
        (readyToShow, myRedirectFilename, isReady) = (true, isReady, "");
        (sizeInterstitial, rotAngle, savedTime) = (FirstDivisor, 0, 0);
        blockCanvas();
    }

    public void blockCanvas() => canvases.blockCanvas();

    public void resumeCanvas() => canvases.resumeCanvas();

    /// <summary>Ends it, once its picture has arrived.</summary>
    public void Close()
    {
        if (readyToShow && HasArrived) End();
    }

    protected override void Update()
    {
        if (!started && interstitialActive)
        {
            started = true;
            if (Scenes.Find<zelvoraInterstitial>() != this) Object.Remove();
            Fetch();
        }
        if (!ScreenHasTurned || isReady == "" || autoRotateScreenOrientation) return;
        autoRotateScreenOrientation = true;
        Fetch(); // at once, so that no break begins with pictures that are about to be replaced
    }

    /// <summary>The player is back, as a rule from the store.</summary>
    protected override void Paused(bool away)
    {
        if (!away && readyToShow) End();
    }

    protected override void DrawGui()
    {
        if (!readyToShow) return;
        var picture = (AdScreen.IsLandscape ? ImageLandscape : ImagePortrait) ?? ImagePortrait ?? ImageLandscape!;
        Gui.Depth = SetToFront;
        Gui.Fill(AdScreen.Whole, Color.White);
        Zoom();
        var size = ScreenGrid.Size / sizeInterstitial * PartOfScreen;
        if (!HasArrived && Run.Screen.Left > 0) size *= Math.Min(1, Gui.Width / TurnedWidth(size)); // nothing can be drawn beside the picture
        Gui.Rotate(rotAngle, ScreenGrid.Size / 2);
        Gui.Picture(new((Gui.Width - size.X) / 2, (Gui.Height - size.Y) / 2, size.X, size.Y), picture, Fit.Inside);
        Gui.Matrix = Matrix3x2.Identity;
        if (HasArrived) DrawButtons(picture);
        else Gui.HiddenButton(AdScreen.Whole); // the game behind it gets no touch
    }

    void Zoom()
    {
        if (HasArrived || Time.RealNow <= savedTime) return;
        savedTime = Time.RealNow + StepTime;
        sizeInterstitial = Math.Max(1, sizeInterstitial / Growth);
        rotAngle = HasArrived || rotAngle + Turn >= 360 ? 0 : rotAngle + Turn;
    }

    float TurnedWidth(Vector2 size)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(rotAngle));
        return Math.Abs(size.X * cos) + Math.Abs(size.Y * sin);
    }

    void DrawButtons(Texture picture)
    {
        var unit = ScreenGrid.Proportion(picture) * Math.Max(1, Math.Max(picture.Width, picture.Height) / LongSide);
        unit = Math.Max(unit, SmallestClose / CloseSize);
        Gui.Picture(Corner(CloseSize), closeButton);
        if (Gui.Pressed(Corner(CloseReach))) End();
        else if (Gui.Pressed(AdScreen.Whole)) Begin(getRedirect(Script.InterstitialTap.Address, myRedirectFilename));

        Area Corner(float size) => new(Gui.Width - size * unit, 0, size * unit, size * unit);
    }

    void End()
    {
        readyToShow = false;
        resumeCanvas();
        Fetch();
        Object.GetAbove<AdPlayer>().ZelvoraInterstitial();
    }

    void Fetch()
    {
        fetching?.Stop();
        fetching = Begin(getIntersticials());
    }

    IEnumerator<Wait> getIntersticials()
    {
        isReady = "";
        while (GlobalVariables.Find() is not { global_app_name.Length: > 0, global_app_query.Length: > 0 }) yield return Wait.EndOfFrame;
        var form = AdForm.Plain(Object);
        var web = ServerCall.Text(Script.myInterstitialUrl.Address, form, ListTimeout1, ListTimeout2);
        while (!web.status) yield return Wait.Frame;
        if (web.textResult.Split('§') is not [var name, _, var uprightLink, _, var sidewaysLink, ..]) yield break;

        PictureSearch? sideways = null, upright = null;
        if (autoRotateScreenOrientation || AdScreen.IsLandscape)
        {
            sideways = store.Find(this, name + Sideways + ".jpg", sidewaysLink.Trim(), form);
            while (!sideways.IsDone) yield return Wait.Frame;
            Tell(sideways, name + Sideways + ".jpg", "L ");
        }
        if (autoRotateScreenOrientation || sideways == null || AdScreen.IsPortrait)
        {
            upright = store.Find(this, name + ".jpg", uprightLink.Trim(), form);
            while (!upright.IsDone) yield return Wait.Frame;
            Tell(upright, name + ".jpg", "");
        }

        // No picture of an earlier app is kept: a tap on it would lead to this one.
        (ImagePortrait, ImageLandscape) = (upright?.Picture, sideways?.Picture);
        orientation = upright == null ? AdScreen.Landscape : AdScreen.Portrait;
        if (ImagePortrait != null && ImageLandscape != null) (orientation, autoRotateScreenOrientation) = ("Autorotate", true);
        if (ImagePortrait != null || ImageLandscape != null) isReady = name;
    }

    static IEnumerator<Wait> getRedirect(string url, string query)
    {
        var name = query.Replace(Sideways, "");
        return new Redirect(url, name, AdForm.Plain().With("zelvoraadid", name), TapTimeout1, TapTimeout2).Send();
    }

    void Tell(PictureSearch search, string fileName, string shape)
    {
        const string prefix = "ZInt ----------- ";
        if (search.Source == PictureSource.Cache) Debug?.Info($"{prefix}{shape}intern image 2 :{search.Bytes}");
        else Debug?.Info($"{prefix} found int Resources???? {store.BuiltIn}{fileName}");
        if (search.Source == PictureSource.BuiltIn) Debug?.Info($"{prefix} found in Resources: {store.BuiltIn}{fileName}");
        if (search.Source == PictureSource.Download) Debug?.Info($"{prefix}{shape}download image 2 : lenght: {search.Bytes}");
    }
}
