using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>A banner that slides across the screen: a message, perhaps with a picture or with a bar that runs out.</summary>
public sealed class InfoPopup : Component
{
    /// <summary>Pictures by their numbers.</summary>
    public const int NoPicture = 0, Coin = 1, Rocket = 2, Heart = 3, Snail = 4, Flash = 5;

    /// <summary>How far a text stands aside for the picture, in canvas units.</summary>
    public const float PictureRoom = 54;

    const float ComesFrom = 200, Drifts = 30;

    /// <summary>Picture 1 comes first.</summary>
    public required Texture[] sprites;

    public required Image popuppic;
    public required Label text;
    public required Group countdown;
    public required Box countdownProgress;

    Group canvasGroup = null!;
    Tween? alphaTween, positionTween, countdownTween;

    public void ShowMessage(string message, float duration, float fadeTime, int id)
    {
        countdownTween?.Stop();
        countdown.Opacity = 0;
        Show(message, duration, fadeTime, id);
    }

    /// <summary>The bar is full until the message is fully seen, and empty when that begins to go.</summary>
    public void ShowCountdown(string message, float duration, float fadeTime, int id)
    {
        countdownTween?.Stop();
        countdown.Opacity = countdownProgress.Filled = 1;
        countdownTween = Object.Over(duration, part => countdownProgress.Filled = 1 - part).After(fadeTime);
        Show(message, duration, fadeTime, id);
    }

    protected override void Start()
    {
        canvasGroup = Get<Group>();
        canvasGroup.Opacity = countdown.Opacity = 0;
    }

    /// <summary>A new message takes the place of the one that is shown.</summary>
    void Show(string message, float duration, float fadeTime, int id)
    {
        text.Text = message;
        text.Object.Position = new(id == NoPicture ? -PictureRoom : 0, 0, 0);
        popuppic.Object.Active = id != NoPicture;
        if (id != NoPicture)
        {
            popuppic.Picture = sprites[id - 1];
            GameSpaceRacerManager.Player.MakePickupSpin();
        }

        alphaTween?.Stop();
        alphaTween = Fade(1, fadeTime).WhenDone(() => alphaTween = Fade(0, fadeTime).After(duration));
        positionTween?.Stop();
        positionTween = Slide(ComesFrom, Drifts, fadeTime).WhenDone(() =>
            positionTween = Slide(Drifts, -Drifts, duration).WhenDone(() => positionTween = Slide(-Drifts, -ComesFrom, fadeTime)));
    }

    Tween Fade(float to, float seconds)
    {
        var from = canvasGroup.Opacity;
        return Object.Over(seconds, part => canvasGroup.Opacity = float.Lerp(from, to, part), Ease.OutCubic);
    }

    Tween Slide(float from, float to, float seconds)
    {
        Object.Position = new(from, 0, 0);
        return Object.Over(seconds, part => Object.Position = new(float.Lerp(from, to, part), 0, 0));
    }
}
