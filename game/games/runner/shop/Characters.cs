using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>All characters to run with.</summary>
public static class Characters
{
    const string Props = "runner/costumes";

    static readonly Role[] roles =
    [
        new("Baby", "Just as you like it", 0, null),
        new("Kitten", "Lands on its feet", 250, new(0) { Colors = { ["Blue"] = 0xFF9D42, ["Sky"] = Palette.Cream, ["Yellow"] = Palette.Pink } }, "kitten_ears@Head", "kitten_tail@Tail"),
        new("Bunny", "Hop, hop, hop", 500, new(3, Hat: 6) { Colors = { ["Mint"] = Palette.Rose, ["Yellow"] = Palette.Pink } }, "bunny_tail@Tail"),
        new("Pirate", "Looks for treasure", 900, new(1) { Colors = { ["Yellow"] = Palette.Red, ["Navy"] = Palette.Ink, ["Sky"] = Palette.Yellow }, IsCovered = true }, "pirate_hat@Head", "pirate_patch@Head"),
        new("Panda", "Round and quick", 1300, new(3) { Colors = { ["Mint"] = Palette.White, ["Cream"] = Palette.Ink, ["Yellow"] = Palette.Green } }, "panda_ears@Head"),
        new("Star flyer", "Back from the moon", 1800, new(0) { Colors = { ["Blue"] = Palette.White, ["Cream"] = Palette.Blue, ["Sky"] = Palette.Blue } }, "star_helmet@Head", "star_pack@Chest")
        {
            Sparks = [Palette.Yellow, 0xFFFFFF],
        },
        new("Dragon", "Puffs little clouds", 2500, new(6) { Colors = { ["Green"] = Palette.Violet, ["Orange"] = Palette.Yellow, ["Yellow"] = Palette.Lilac } }, "dragon_horns@Head", "dragon_wings@Chest")
        {
            Sparks = [0xFFFFFF, Palette.Lilac],
        },
        new("Unicorn", "Loves magic potions", 0, new(0) { Colors = { ["Blue"] = Palette.White, ["Cream"] = Palette.Rose, ["Sky"] = Palette.Rose } }, "unicorn_horn@Head", "unicorn_tail@Tail")
        {
            Potions = 2, Sparks = [Palette.Pink, Palette.Yellow, Palette.Green, Palette.Blue, Palette.Violet],
        },
        new("Robot", "Best friend of all robots", 0, new(0) { Colors = { ["Blue"] = Palette.Grey, ["Cream"] = Palette.Blue, ["Sky"] = Palette.Yellow, ["Yellow"] = Palette.Red } }, "robot_aerial@Head", "robot_key@Chest")
        {
            Robots = 2,
        },
        new("King", "Ruler of all roads", 4000, new(5, Hat: 2) { Colors = { ["Violet"] = Palette.Red, ["Orange"] = Palette.Violet } }) { Sparks = [Palette.Yellow, 0xFFE27A] },
        new("Lion", "Roars with the robots", 0, new(0) { Colors = { ["Blue"] = Palette.Yellow, ["Sky"] = Palette.Cream, ["Yellow"] = Palette.Orange } }, "lion_mane@Head", "lion_tail@Tail") { Robots = 4 },
    ];

    public static Ownership Owned { get; } = new("SelectedCharater", "isPurchad", roles.Length);

    /// <summary>The portrait of a character, for shops.</summary>
    public static string Picture(int number) => $"runner/character_{number}";

    /// <summary>Gives a baby all costumes; it appears in the chosen one.</summary>
    public static List<clsCharacterSelection> Dress(SceneObject baby)
    {
        var made = All();
        foreach (var (role, character) in roles.Zip(made))
        {
            foreach (var prop in role.Props)
            {
                var (thing, bone) = prop.Split('@') is [var name, var node] ? (name, node) : throw new ArgumentException($"\"{prop}\" names no bone.");
                var worn = ModelTree.Read(Props, thing);
                worn.Active = false;
                worn.Components.Add(new OnBone(bone));
                baby.Children.Add(worn);
                character.EnableObjects.Add(worn);
            }
            if (role.Sparks.Length == 0) continue;
            character.Effect = Sparkles(role.Sparks);
            baby.Children.Add(character.Effect);
        }
        baby.Components.Add(new IntroCharacterChange { CharacterSelection = made });
        return made;
    }

    /// <summary>What they are called and cost.</summary>
    public static List<clsCharacterSelection> All() =>
    [
        .. roles.Select(static (role, number) => new clsCharacterSelection
        {
            ID = number, CharacterName = role.Name, Discripation = role.About, Price = role.Price, Robots = role.Robots, Potions = role.Potions, Dress = role.Dress,
        }),
    ];

    /// <summary>Stars that stay behind on the way.</summary>
    static SceneObject Sparkles(Color[] colors) => new("Sparkles")
    {
        Active = false,
        Position = new(0, 0.9f, 0.3f),
        Components =
        {
            new Particles("runner/spark")
            {
                Rate = 11, Most = 14, InWorld = true, Source = Source.Ball, SourceSize = new(1.5f), Speed = (0.2f, 0.8f), Life = (0.6f, 1),
                Size = (0.18f, 0.4f), Spin = (-160, 160), SizeOverLife = [0.2f, 1, 0], ColorOverLife = [Color.White], Colors = colors,
            },
        },
    };

    /// <param name="Props">Things of the costume model and the bones on which they hang, as "ears@Head".</param>
    sealed record Role(string Name, string About, int Price, Costume? Dress, params string[] Props)
    {
        public int Robots { get; init; }
        public int Potions { get; init; }
        public Color[] Sparks { get; init; } = [];
    }
}
