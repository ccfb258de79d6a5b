/*
 * Turns the result held by LevelCompleted into a timed show on the level end's objects. Switching
 * the object on starts it afresh: SwitchedOn picks the parts for a win or a loss and begins one
 * routine for the picture and one for each item that may land, while Update counts the score up.
 * The result therefore has to be stored before the object becomes active. Delays, count and
 * landings run on real time, so they go on while the game stands still.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Veil = Playhouse.Engine.Interface.Group;

namespace Playhouse.Game.Kit;

/// <summary>Shows how a level went: stars land one by one, the score counts up, and the game behind gives way to a picture.</summary>
public sealed class Celebration(KitGame game, LevelCompleted end) : Component
{
    /// <summary>
    /// These put the stars at 0.55, 0.97 and 1.39 seconds, the record at 1.81 and the new group at
    /// 2.23. The sounds of the level end take their times from LandsAt too.
    /// </summary>
    const float FirstStar = 0.55f, NextStar = 0.42f; // seconds
    /// <summary>
    /// SlowDusk applies when the game has a last show, so that it stays visible behind the slowly
    /// darkening shade.
    /// </summary>
    const float Dusk = 0.35f, SlowDusk = 10, GameIsSeen = 1.8f, PictureComes = 0.7f;
    const int Ticks = 14; // heard while the score counts up

    /// <summary>
    /// Paths below the level end's object. They must match the names that LevelEndPage gives its
    /// children.
    /// </summary>
    static readonly string[] onlyWon = ["Confetti", "Picture/Cheers", "Stand/Baby/Glad", "Stand/Panel/Score", "Stand/Panel/Buttons/Won"];
    static readonly string[] onlyLost = ["Stand/Baby/Oops", "Stand/Panel/Buttons/Lost"];

    readonly Texture winTexture = Run.Content.Get<Texture>(game.Theme.Won), failedTexture = Run.Content.Get<Texture>(game.Theme.Lost);
    float startTimeCount;
    int ticks;
    Label scoreText = null!;

    /// <summary>The score as it is shown now.</summary>
    public int scoreUpdate { get; private set; }

    /// <summary>When a star lands, counted from 1; what follows the stars lands as a fourth.</summary>
    public static float LandsAt(int star) => FirstStar + (star - 1) * NextStar;

    /// <summary>
    /// Runs at each showing, and the same objects serve again after a level change within the
    /// scene, so whatever an earlier showing left behind is reset here.
    /// </summary>
    protected override void SwitchedOn()
    {
        (startTimeCount, ticks, scoreUpdate) = (Time.RealNow, 0, 0);
        scoreText = Part("Stand/Panel/Score/Number").Get<Label>();
        foreach (var path in onlyWon) Part(path).Active = end.success;
        foreach (var path in onlyLost) Part(path).Active = !end.success;
        // A game's own picture replaces the theme's after a win, but not after a loss.
        Part("Picture").Get<Image>().Picture = end.success ? end.backgroundTexture ?? winTexture : failedTexture;
        Veil("Picture").Opacity = Veil("Shade").Opacity = 0;
        Veil("Shade").Fade(1, game.LastShow == null ? Dusk : SlowDusk);
        // ShowPicture switches this box off at its end, so a second showing would otherwise have
        // no shade.
        Part("Shade").Get<Box>().Enabled = true;
        Begin(ShowPicture());

        // Stars that were not earned go through Land as well, because that is what hides them.
        for (var star = 1; star <= LevelManager.MostStars; star++) Begin(Land("star_" + star, star <= end.stars, LandsAt(star)));
        Begin(Land("Record", end.hasNewRecord, LandsAt(4)));
        var opensGroup = end.Result == LevelResult.NextGroup;
        Begin(Land("New group", opensGroup, LandsAt(5), "effects/unlock"));
        // The result keeps the group of the level that has ended, so the one just opened is the
        // next number.
        if (opensGroup) Part("Stand/Panel/New group").Get<Image>().Picture = Run.Content.Get<Texture>(game.Theme.World(end.currentGroup + 1));
    }

    protected override void Update()
    {
        // The lower limit keeps a counting time of 0 from dividing by zero; the full score then
        // shows after 0.01 seconds.
        var part = (Time.RealNow - startTimeCount) / Math.Max(end.secondsCountPoints, 0.01f);
        // The share runs past 1 after the count, so the score itself is the cap. With 500 points
        // over 3 seconds, 250 show after 1.5.
        scoreUpdate = (int)Math.Min(end.score, (double)end.score * part);
        scoreText.Set(scoreUpdate);
        // A sound is due each time the share passes another fourteenth, about every 0.21 seconds
        // in a count of 3. At most one plays per frame, and a score of 0 stays silent.
        if (end.score == 0 || part > 1 || part * Ticks < ticks) return;
        ticks++;
        Run.Sound.PlayOnce("effects/pop_small", volume: 0.3f, pitch: 1 + 0.6f * part);
    }

    /// <summary>
    /// The picture waits until the game has been seen for 1.8 seconds and the stand is no longer
    /// aside, so it does not cover a last show that still runs.
    /// </summary>
    IEnumerator<Wait> ShowPicture()
    {
        yield return Wait.RealSeconds(GameIsSeen);
        var stand = Part("Stand").Get<StandAside>();
        while (stand.IsAside) yield return Wait.Frame;
        Veil("Picture").Fade(1, PictureComes);
        yield return Wait.RealSeconds(PictureComes);
        Part("Shade").Get<Box>().Enabled = false; // hidden now, and slow machines notice every layer
    }

    /// <summary>
    /// Hides the item first, which also clears one left from an earlier showing, and leaves it
    /// hidden if it was not earned. Otherwise it appears at 2.4 times its size and bounces down to
    /// normal.
    /// </summary>
    IEnumerator<Wait> Land(string name, bool isEarned, float after, string? sound = null)
    {
        var item = Part("Stand/Panel/" + name);
        item.Active = false;
        if (!isEarned) yield break;
        yield return Wait.RealSeconds(after);
        item.Active = true;
        item.Scale = new(2.4f, 2.4f, 1);
        item.ScaleTo(Vector3.One, 0.4f, Ease.OutBounce).RealTime();
        if (sound != null) Run.Sound.PlayOnce(sound);
    }

    SceneObject Part(string path) => Object.Child(path);

    Veil Veil(string name) => Part(name).Get<Veil>();
}
