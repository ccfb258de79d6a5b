using Playhouse.Engine;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Puzzles.ZelvoraInAppMemory;

/// <summary>A toy, the colour of the card that it sits on, and the effect that is heard when its pair is found.</summary>
public sealed record CardPicture(Texture Picture, Color Paper, string Sound)
{
    const uint Sky = 0xC4E8FF, Mint = 0xC6F5D5, Lemon = 0xFFF0A8, Rose = 0xFFD3E2, Lilac = 0xDFD0FF, Peach = 0xFFDDBE;

    static readonly (string Toy, uint Paper, string Sound)[] all =
    [
        ("cat", Sky, "cat"), ("dog", Mint, "dog"), ("duck", Sky, "duck"), ("cow", Mint, "cow"), ("frog", Rose, "frog"),
        ("sheep", Lilac, "sheep"), ("pig", Lemon, "pig"), ("bird", Peach, "bird"), ("lion", Lilac, "monster"), ("elephant", Lemon, "elephant"),
        ("owl", Peach, "owl"), ("bee", Rose, "bee"), ("fish", Mint, "bubble"), ("car", Lemon, "horn"), ("rocket", Lilac, "rocket"),
        ("train", Peach, "train"), ("drum", Sky, "drum"), ("beach_ball", Mint, "spring"), ("apple", Sky, "munch"), ("twinkle", Lilac, "magic"),
    ];

    public static CardPicture[] All() =>
        [.. all.Select(static card => new CardPicture(Run.Current.Content.Get<Texture>("pairs/" + card.Toy), card.Paper, card.Sound))];
}
