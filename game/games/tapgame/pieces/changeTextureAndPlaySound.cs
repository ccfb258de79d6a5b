using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Now and then a piece says something and makes faces for a while.</summary>
public sealed class changeTextureAndPlaySound : Component
{
    const float FirstAfter = 10, Every = 3, Picture = 0.1f;
    const int Rounds = 10;

    /// <summary>A draw of 0 to 99 up to this starts the faces; after so many of them the next draw is due.</summary>
    const int matchRandomValue = 20;

    static readonly Mood[] textureMovement = [Mood.Smile, Mood.Smile, Mood.Oh, Mood.Cheeky];

    bool changeTxtSound;
    int randomTimeValue;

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
        if (!changeTxtSound || freezeChanges) return;
        changeTxtSound = false;
        randomTimeValue = Random.Next(100);
        if (randomTimeValue <= matchRandomValue) Begin(startTxtSound());
    }

    IEnumerator<Wait> startTxtSound()
    {
        Scenes.Find<winlost_csharp>()?.PlayRandomSound();
        var life = Object.FindBelow<PieceLife>();
        life?.Wobble(0.7f);
        for (var i = 0; i <= Rounds * textureMovement.Length && life != null; i++)
        {
            life.Feel(textureMovement[i % textureMovement.Length], Picture * 1.3f);
            if (i + 1 == matchRandomValue) changeTxtSound = true;
            yield return Wait.Seconds(Picture);
        }
    }
}
