using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.TapGame;

/// <summary>In the first levels a hand shows equal pieces that touch, whenever nothing was scored for a while.</summary>
public sealed class GroupHint(Skin skin) : Component
{
    const int LastLevel = 3;
    const float Patience = 6;

    float quiet;
    chack_csharp? shown;

    public static SceneObject Make(Skin skin)
    {
        var hint = new GroupHint(skin);
        return new("Hint") { Components = { hint, new PointingHand(() => hint.shown?.Object) } };
    }

    protected override void Start()
    {
        if (Level.Of(skin.Kit()).Number > LastLevel) Object.Active = false;
        else clickdetecting_csharp.Here.Scored += _ => quiet = 0;
    }

    protected override void Update()
    {
        quiet += Time.Delta;
        if (quiet < Patience || Scenes.Find<winlost_csharp>() is not { detecting: true }) shown = null;
        else if (!Pays(shown)) shown = FindPaying();
    }

    static chack_csharp? FindPaying() =>
        Scenes.Find<instantiate_csharp>()?.Object.Children.Select(static piece => piece.Find<chack_csharp>()).FirstOrDefault(Pays);

    /// <summary>It lies in the vessel, and a tap on it bursts three or more.</summary>
    static bool Pays(chack_csharp? piece) =>
        piece is { Enabled: false, Object: { ActiveInTree: true, WorldPosition.Y: < Vessel.Rim } } && piece.CountNeighbours() >= 2;
}
