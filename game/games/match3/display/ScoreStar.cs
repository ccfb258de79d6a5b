using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>An empty star that fills once its score is reached.</summary>
public sealed class ScoreStar(Skin skin, StarType starType) : Component
{
    const float CheckTime = 0.5f, PopSize = 1.9f, PopTime = 0.45f;

    public readonly StarType starType = starType;

    /// <summary>Otherwise it goes by the level's best score.</summary>
    public bool fromCurrentScore = true;

    readonly Texture fullStar = Run.Content.Get<Texture>("ui/star"), emptyStar = Run.Content.Get<Texture>("ui/star_empty");
    float nextUpdate;
    bool filled;

    /// <summary>Seconds before it looks for the first time, so that the stars of a win come one by one.</summary>
    public float Delay { get; init; }

    protected override void Foresee() => emptyStar.Foresee();

    protected override void SwitchedOn() => (nextUpdate, filled, Get<Image>().Picture) = (Run.Interface.Now + Delay, false, emptyStar);

    protected override void LateUpdate()
    {
        if (filled || Run.Interface.Now < nextUpdate || LevelProfile.main is not { } level) return;
        nextUpdate = Run.Interface.Now + CheckTime;
        filled = (fromCurrentScore ? SessionAssistant.main.Session!.score : skin.BestScore(level.level)) >= level.ScoreOf(starType);
        if (!filled) return;
        Get<Image>().Picture = fullStar;
        if (!fromCurrentScore) return;
        Get<StarBurst>().Play();
        Object.Scale = new(PopSize);
        Object.ScaleTo(1, PopTime, Ease.OutBounce).RealTime();
        Run.Sound.PlayOnce($"effects/star_{(int)starType + 1}");
    }
}
