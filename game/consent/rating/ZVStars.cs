using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Consent;

/// <summary>The row of five stars: lights them up to the tapped one, replies, and offers the store only for all five.</summary>
public sealed class ZVStars : Component
{
    public static readonly Color Unlit = new(1, 0, 0, 55 / 255f);

    public SceneObject[] starImages = [];

    /// <summary>What is said before a star is tapped, then the replies to one to five stars.</summary>
    public SceneObject[] replies = [];

    public SceneObject? buttonRate, buttonOK;

    /// <param name="star">0 to 4.</param>
    public void click(int star)
    {
        for (var i = 0; i < starImages.Length; i++) starImages[i].Get<Image>().Tint = i <= star ? Color.White : Unlit;
        for (var i = 0; i < replies.Length; i++) replies[i].Active = i == star + 1;
        var isBest = star == starImages.Length - 1;
        if (buttonRate != null) buttonRate.Active = isBest;
        if (buttonOK != null) buttonOK.Active = !isBest;
        Run.Prefs.SetInt(RatingKeys.Stars, star + 1);
    }
}
