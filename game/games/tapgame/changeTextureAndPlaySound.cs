/*
 * Gives a piece a chance, at the start and then on a timer, to speak and pull faces. The timer
 * only raises changeTxtSound; Update spends that flag on one draw and, if it succeeds, begins the
 * routine that plays the sound and feeds moods to PieceLife.
 */
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Now and then a piece says something and makes faces for a while.</summary>
public sealed class changeTextureAndPlaySound : Component
{
    const float FirstAfter = 10, Every = 3, Picture = 0.1f;
    const int Rounds = 10;

    /// <summary>Of a hundred chances so many are taken.</summary>
    const int matchRandomValue = 20;

    static readonly Mood[] textureMovement = [Mood.Oh, Mood.Smile, Mood.Laugh, Mood.Cheeky];

    bool changeTxtSound;

    /// <summary>No new faces for now.</summary>
    public bool freezeChanges;

    protected override void Start()
    {
        changeTxtSound = true;
        SetTimer(nameof(activateToChange), FirstAfter, Every);
    }

    public void activateToChange() => changeTxtSound = true;

    protected override void Update()
    {
        // While frozen the flag stays up, so the waiting chance is drawn in the first frame after
        // the freeze ends.
        if (!changeTxtSound || freezeChanges) return;
        changeTxtSound = false;
        if (Random.Next(100) <= matchRandomValue) Begin(startTxtSound());
    }

    IEnumerator<Wait> startTxtSound()
    {
        Scenes.Find<winlost_csharp>()?.PlayRandomSound();
        var life = Object.GetBelow<PieceLife>();
        life?.Wobble(0.7f);
        // Counts 0 to 40, so 41 faces at 0.1 seconds, and each is held slightly longer than the
        // wait so that it reaches the next.
        for (var i = 0; i <= Rounds * textureMovement.Length && life != null; i++)
        {
            life.Feel(textureMovement[i % textureMovement.Length], Picture * 1.1f);
            yield return Wait.Seconds(Picture);
        }
    }
}
