using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>What the quit menu and the social menu share: a picture with tap areas over a game that stands still and cannot be touched.</summary>
/// <param name="title">Names its touch blocker.</param>
/// <param name="sizeClasses">By how much it shrinks above which diagonal, largest first.</param>
public abstract class PictureMenu(string title, (float Above, float Divisor)[] sizeClasses) : PlacedPicture
{
    protected const string MoreAppsPath = "/android/ad/quit/more_apps.pl";

    const float TimeOut = 5, RedirectTimeOut = 15; // seconds

    /// <summary>Both menus shrink alike on screens from this size on.</summary>
    protected static readonly (float, float)[] LargeScreens = [(800, 2.5f), (600, 2.2f), (500, 2), (400, 1.9f), (300, 1.8f), (250, 1.7f)];

    /// <summary>The places of the lower row, which both menus have.</summary>
    protected static readonly Area First = new(8, 68, 80, 56), Second = new(88, 68, 80, 56), Third = new(168, 68, 81, 56);

    readonly TouchBlocker blocker = new($"RayBan Object ({title})");

    /// <summary>At 2 the picture just fills the screen.</summary>
    public float imageSizeLandscape, imageSizePortrait;

    /// <summary>The picture's place on the screen, in pixels.</summary>
    public Area createImage()
    {
        var screen = ScreenGrid.Size;
        var imageSize = screen.Y < screen.X ? imageSizeLandscape : imageSizePortrait;
        if (!SimulatePhoneInEditor) imageSize /= ScreenGrid.DivisorAmong(sizeClasses);
        var proportion = Math.Min(screen.X / MenuFace.Size.X, screen.Y / MenuFace.Size.Y);
        var size = imageSize * MenuFace.Size / 2;
        var corner = Corner(size, proportion);
        return new(corner.X, corner.Y, size.X * proportion, size.Y * proportion);
    }

    /// <summary>Asks the server where more apps are, and opens that page.</summary>
    public IEnumerator<Wait> getRedirect(string url)
    {
        Form form = [.. Form.OfApp(), new("pl", "y"), new("os", "android"), new("appquitmenu", "appquitmenu")];
        var web = ServerCall.Text(url, form, TimeOut, RedirectTimeOut);
        while (!web.status) yield return Wait.Frame;
        if (web.error == null) ServerLink.Open(web.textResult);
    }

    protected override void LateUpdate() => blocker.FaceCamera();

    protected void HoldGame()
    {
        blocker.PutUp();
        Time.Hold(this);
    }

    protected void LetGameGoOn()
    {
        blocker.TakeDown();
        Time.Release(this);
    }

    protected void Draw(MenuFace face, bool isOpen) => face.Draw(createImage(), setToFront, isOpen);
}
