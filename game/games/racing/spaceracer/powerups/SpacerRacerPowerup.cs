/*
 * Holds the effects of the things collected. PowerupManager cancels the effect that is active,
 * plays the new one's sound and then calls ApplyPowerup. Bonus and life act at once, while the
 * speed changes run a chain of tweens on the player's SpeedMultiplier and report to the manager
 * when it ends. Since one instance serves many pickups, whatever state it keeps must be ready for
 * the next use.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>What happens when something is collected. Every kind exists once and serves all that stand on the blanket.</summary>
public abstract class SpacerRacerPowerup
{
    public required Clip collectedSfx;
    public required string infoText;

    /// <summary>Picture of its message.</summary>
    public required int ID;

    /// <summary>
    /// The manager has already made this the active power-up when it calls, so an implementation
    /// may report its completion from within, as BonusCredits does.
    /// </summary>
    public abstract void ApplyPowerup();

    /// <summary>Ends its effect at once.</summary>
    public virtual void Cancel() { }

    protected string Text(int credits) => $"{infoText} +{credits}";
}

public sealed class BonusCredits : SpacerRacerPowerup
{
    const int bonusAmount = 500;

    public override void ApplyPowerup()
    {
        GameSpaceRacerManager.AwardCredits(bonusAmount);
        GameSpaceRacerManager.ShowInfo(Text(bonusAmount), InfoPopup.Coin);
        PowerupManager.OnPowerupCompleted(this);
    }
}

public sealed class LifeCollect : SpacerRacerPowerup
{
    const int creditBonus = 500;

    public int lifesplus;

    public override void ApplyPowerup()
    {
        GameSpaceRacerManager.ShowInfo(Text(creditBonus), ID);
        GameSpaceRacerManager.ApplyLife(lifesplus);
        GameSpaceRacerManager.AwardCredits(creditBonus);
    }
}

/// <summary>Changes the ship's speed for a while.</summary>
public abstract class SpeedChange : SpacerRacerPowerup
{
    /// <summary>
    /// Holds whichever glide is current, in or out, so that Cancel stops the right one.
    /// </summary>
    Tween? tween;

    public override void Cancel()
    {
        if (tween == null) return;
        tween.Stop();
        tween = null;
        // Set back without a fade, so the next speed change starts its glide from 1.
        GameSpaceRacerManager.Player.SpeedMultiplier = 1;
    }

    protected void Change(float factor, float fadeIn, float stay, float fadeOut)
    {
        // The way back is created only when the first glide is done, because Glide reads its
        // starting value when it is called. SlowMotion takes 0.4 s down to 0.4, stays 2 s and
        // takes 0.4 s back: 2.8 s in all.
        tween = Glide(factor, fadeIn).WhenDone(() =>
            tween = Glide(1, fadeOut).After(stay).WhenDone(() => PowerupManager.OnPowerupCompleted(this)));
    }

    static Tween Glide(float to, float seconds)
    {
        var player = GameSpaceRacerManager.Player;
        var from = player.SpeedMultiplier;
        return player.Object.Over(seconds, part => player.SpeedMultiplier = float.Lerp(from, to, part), Ease.OutCubic);
    }
}

public sealed class SlowMotion : SpeedChange
{
    const float speedFactor = 0.4f, duration = 2, fadeTime = 0.4f;
    const int creditBonus = 200;

    public override void ApplyPowerup()
    {
        // The banner gets the same fade and stay as the speed change, so the two keep step.
        GameSpaceRacerManager.ShowCountdown(Text(creditBonus), duration, fadeTime, ID);
        GameSpaceRacerManager.AwardCredits(creditBonus);
        Change(speedFactor, fadeTime, duration, fadeTime);
    }
}

public sealed class SpeedBoost : SpeedChange
{
    const float boostAmount = 1.3f, boostTime = 2, fadeInTime = 0.5f, fadeOutTime = 1;
    const int creditBonus = 500;

    public override void ApplyPowerup()
    {
        GameSpaceRacerManager.ShowCountdown(Text(creditBonus), boostTime, fadeInTime, ID);
        GameSpaceRacerManager.AwardCredits(creditBonus);
        Change(boostAmount, fadeInTime, boostTime, fadeOutTime);
    }
}
