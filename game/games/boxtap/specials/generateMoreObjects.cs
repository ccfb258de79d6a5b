/*
 * A tap on the present, direct or found nearby by Update, leads to startGenerate. It asks the
 * spawner for more boxes and begins a routine in which the present laughs and hops under a
 * fountain of stars and finally bursts.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>A present that pours out boxes when it is tapped, and then is empty.</summary>
public sealed class generateMoreObjects : Component, ITapped
{
    const int howmanyMoreobjects = 15;
    const float Stay = 2;
    const string bombSound1 = "effects/party";

    public void Tapped(clickdetecting_csharp hand)
    {
        Enabled = true;
        startGenerate();
    }

    protected override void Update()
    {
        if (NearTap.Hit() is { Name: "MoreObjectsGenerator" }) startGenerate();
    }

    public void startGenerate()
    {
        clickdetecting_csharp.Here.Play(bombSound1);
        // Without a spawner in the scene no boxes come, but the present still plays its show and
        // bursts.
        Scenes.Find<instantiate_csharp>()?.createMoreObjects(howmanyMoreobjects);
        Named.HideLessonHands();
        Begin(destroyMoreGeneratore());
    }

    IEnumerator<Wait> destroyMoreGeneratore()
    {
        // Placed in the scene and not under the present, so that the last stars, which live up to
        // 1.1 seconds, can outlast it.
        Scenes.Place(new("Fountain")
        {
            Position = Object.WorldPosition with { Z = -1 },
            Components =
            {
                new Particles("ui/star")
                {
                    Loops = false, Length = Stay, Rate = 26, Source = Source.Cone, Opening = 16,
                    Life = (0.7f, 1.1f), Speed = (4, 7), Size = (0.2f, 0.42f), Spin = (-260, 260),
                    Gravity = new(0, -4, 0), Colors = [Palette.Yellow, Palette.Pink, 0x3FC1C9, Color.White], SizeOverLife = [0.3f, 1, 0],
                    ColorOverLife = [Color.White], DrawOrder = 5, RemovesObject = true,
                },
            },
        });
        var life = Object.FindBelow<PieceLife>();
        life?.Feel(Mood.Laugh, Stay);
        // Eight hops of 0.25 seconds fill the two seconds of Stay, so the burst comes as the
        // fountain runs dry.
        for (var hop = 0; hop < 8; hop++)
        {
            life?.Wobble(1.6f);
            yield return Wait.Seconds(Stay / 8);
        }
        Piece.Burst(Object);
    }
}
