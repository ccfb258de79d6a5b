using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>All characters to run with.</summary>
public static class Characters
{
    const string Props = "runner/costumes";

    static readonly Role[] roles =
    [
        new("Baby", "Just as you like it", 0, null),
        new("Kitten", "Lands on its feet", 250, new(0) { Colors = { ["Blue"] = 0xFF9D42, ["Sky"] = 0xFFF6E3, ["Yellow"] = 0xF2548B } }, "kitten_ears@Head", "kitten_tail@Tail"),
        new("Bunny", "Hop, hop, hop", 500, new(3, Hat: 6) { Colors = { ["Mint"] = 0xFFB8CF, ["Yellow"] = 0xF2548B } }, "bunny_tail@Tail"),
        new("Pirate", "Looks for treasure", 900, new(1) { Colors = { ["Yellow"] = 0xEE3D4A, ["Navy"] = 0x4A2C2A, ["Sky"] = 0xFFC21A }, IsCovered = true }, "pirate_hat@Head", "pirate_patch@Head"),
        new("Panda", "Round and quick", 1300, new(3) { Colors = { ["Mint"] = 0xF4F5F7, ["Cream"] = 0x4A2C2A, ["Yellow"] = 0x3DBB5E } }, "panda_ears@Head"),
        new("Star flyer", "Back from the moon", 1800, new(0) { Colors = { ["Blue"] = 0xF4F5F7, ["Cream"] = 0x2F80ED, ["Sky"] = 0x2F80ED } }, "star_helmet@Head", "star_pack@Chest")
        {
            Sparks = [0xFFC21A, 0xFFFFFF],
        },
        new("Dragon", "Puffs little clouds", 2500, new(6) { Colors = { ["Green"] = 0x7B4DDB, ["Orange"] = 0xFFC21A, ["Yellow"] = 0xCDB8F5 } }, "dragon_horns@Head", "dragon_wings@Chest")
        {
            Sparks = [0xFFFFFF, 0xCDB8F5],
        },
        new("Unicorn", "Loves magic potions", 0, new(0) { Colors = { ["Blue"] = 0xF4F5F7, ["Cream"] = 0xFFB8CF, ["Sky"] = 0xFFB8CF } }, "unicorn_horn@Head", "unicorn_tail@Tail")
        {
            Potions = 2, Sparks = [0xF2548B, 0xFFC21A, 0x3DBB5E, 0x2F80ED, 0x7B4DDB],
        },
        new("Robot", "Best friend of all robots", 0, new(0) { Colors = { ["Blue"] = 0xB8C4CE, ["Cream"] = 0x2F80ED, ["Sky"] = 0xFFC21A, ["Yellow"] = 0xEE3D4A } }, "robot_aerial@Head", "robot_key@Chest")
        {
            Robots = 2,
        },
        new("King", "Ruler of all roads", 4000, new(5, Hat: 2) { Colors = { ["Violet"] = 0xEE3D4A, ["Orange"] = 0x7B4DDB } }) { Sparks = [0xFFC21A, 0xFFE27A] },
        new("Lion", "Roars with the robots", 0, new(0) { Colors = { ["Blue"] = 0xFFC21A, ["Sky"] = 0xFFF6E3, ["Yellow"] = 0xFF8C1A } }, "lion_mane@Head", "lion_tail@Tail") { Robots = 4 },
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
