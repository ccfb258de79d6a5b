using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>The small icon that opens the social menu.</summary>
public sealed partial class socialNetworksIcon : PlacedPicture
{
    /// <summary>It lies in front of the doors, so it comes only when they are open.</summary>
    const float Waits = 0.6f, Grows = 0.3f; // seconds

    readonly Texture facebookIcon = Run.Content.Get<Texture>("consent/social");
    float shownFor;

    /// <summary>Its side, in the pixels of its picture, were that to fill the screen.</summary>
    public float iconSize;

    public bool DeactivateOnFamilyApp;

    public socialNetworksIcon() => setToFront = -1_000_000;

    public static SceneObject Make() => new("Social Networks")
    {
        Components = { new socialNetworksIcon { RightTop = true, DeactivateOnFamilyApp = true } },
    };

    /// <summary>Its place on the screen, in pixels.</summary>
    public Area Place()
    {
        var proportion = ScreenGrid.Proportion(facebookIcon);
        var size = SimulatePhoneInEditor ? iconSize : iconSize / ScreenGrid.Divisor;
        var corner = Corner(new(size), proportion);
        return new(corner.X, corner.Y, size * proportion, size * proportion);
    }

    protected override void Wake() => Update();

    /// <summary>Below the page's door, and beside it in a wide page.</summary>
    protected override void Update() =>
        (marginRight, marginTop, iconSize) = Run.Screen.Orientation == Orientation.Landscape ? (50, 11, 28) : (13, 60, 35.5f);

    protected override void Start()
    {
        if (DeactivateOnFamilyApp && GlobalVariables.Find() is { familyApp: true }) Object.Active = false;
    }

    protected override void DrawGui()
    {
        shownFor = Way.IsTaken ? 0 : shownFor + Time.RealDelta;
        if (shownFor < Waits) return;
        var place = Place();
        Gui.Depth = setToFront;
        Gui.Matrix = Matrix3x2.CreateScale(Ease.OutBack.At(Math.Min(1, (shownFor - Waits) / Grows)), place.Center);
        if (!Gui.Button(place, facebookIcon)) return;
        Run.Sound.PlayOnce("effects/tap");
        if (Scenes.Find(socialNetworks.ObjectName)?.Find<socialNetworks>() is { } menu) menu.socialActive = true;
    }
}
