using Playhouse.Engine;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Puzzles.ZelvoraInAppMemory;

/// <summary>A toy, the colour of the card that it sits on, and the effect that is heard when its pair is found.</summary>
public sealed record CardPicture(Texture Picture, Color Paper, string Sound)
{
    const uint Sky = 0xA9E0FF, Mint = 0xB0F5C4, Lemon = 0xFFF38F, Rose = 0xFFC2DA, Lilac = 0xD6C0FF, White = 0xFFFFFF;

    static readonly (string Toy, uint Paper, string Sound)[] all =
    [
        ("cat", Sky, "cat"), ("dog", Mint, "dog"), ("duck", Sky, "duck"), ("cow", Mint, "cow"), ("frog", Rose, "frog"),
        ("sheep", Lilac, "sheep"), ("pig", Lemon, "pig"), ("bird", White, "bird"), ("lion", Lilac, "monster"), ("elephant", Lemon, "elephant"),
        ("owl", White, "owl"), ("bee", Rose, "bee"), ("fish", Mint, "bubble"), ("car", Lemon, "horn"), ("rocket", Lilac, "rocket"),
        ("train", White, "train"), ("drum", Sky, "drum"), ("beach_ball", Mint, "spring"), ("apple", Sky, "munch"), ("twinkle", Lilac, "magic"),
    ];

    /// <summary>In another order for every visit, or the small boards would show the same few toys for ever.</summary>
    public static CardPicture[] All(Random random)
    {
        CardPicture[] pictures = [.. all.Select(static card => new CardPicture(Run.Current.Content.Get<Texture>("pairs/" + card.Toy), card.Paper, card.Sound))];
        random.Shuffle(pictures);
        return pictures;
    }
}
