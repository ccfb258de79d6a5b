/*
 * Holds the table of characters and turns it into what shops and scenes use. The place of a role
 * in the table is its number everywhere: as ID in All, in Owned and in the file name of its
 * portrait. All makes a new list of selections from the table. Dress takes such a list, hangs the
 * props and sparkles of every role on one baby, switched off, and gives the list to an
 * IntroCharacterChange on that baby.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>All characters to run with.</summary>
public static class Characters
{
    /// <summary>
    /// The model that holds the costume things. Role.Props is something else: the names of the
    /// things one role wears.
    /// </summary>
    const string Props = "runner/costumes";

    /// <summary>
    /// Add new roles at the end. One put in between would shift the numbers after it, and with them
    /// portraits and ownership: the Pirate is 3 and has the picture runner/character_3. A price of
    /// 0 does not always mean free, as Unicorn, Robot and Lion ask for Potions or Robots instead.
    /// </summary>
    static readonly Role[] roles =
    [
        new("Baby", "Just as you like it", 0),
        new("Kitten", "Lands on its feet", 250)
        {
            Dress = new(0) { Colors = { ["Blue"] = 0xFF9D42, ["Sky"] = Palette.Cream, ["Yellow"] = Palette.Pink } },
            Props = ["kitten_ears@Head", "kitten_tail@Tail"],
        },
        new("Bunny", "Hop, hop, hop", 500)
        {
            Dress = new(3, Hat: 6) { Colors = { ["Mint"] = Palette.Rose, ["Yellow"] = Palette.Pink } },
            Props = ["bunny_tail@Tail"],
        },
        new("Pirate", "Looks for treasure", 900)
        {
            Dress = new(1) { Colors = { ["Yellow"] = Palette.Red, ["Navy"] = Palette.Ink, ["Sky"] = Palette.Yellow }, IsCovered = true },
            Props = ["pirate_hat@Head", "pirate_patch@Head"],
        },
        new("Panda", "Round and quick", 1300)
        {
            Dress = new(3) { Colors = { ["Mint"] = Palette.White, ["Cream"] = Palette.Ink, ["Yellow"] = Palette.Green } },
            Props = ["panda_ears@Head"],
        },
        new("Star flyer", "Back from the moon", 1800)
        {
            Dress = new(0) { Colors = { ["Blue"] = Palette.White, ["Cream"] = Palette.Blue, ["Sky"] = Palette.Blue } },
            Props = ["star_helmet@Head", "star_pack@Chest"],
            Sparks = [Palette.Yellow, 0xFFFFFF],
        },
        new("Dragon", "Puffs little clouds", 2500)
        {
            Dress = new(6) { Colors = { ["Green"] = Palette.Violet, ["Orange"] = Palette.Yellow, ["Yellow"] = Palette.Lilac } },
            Props = ["dragon_horns@Head", "dragon_wings@Chest"],
            Sparks = [0xFFFFFF, Palette.Lilac],
        },
        new("Unicorn", "Loves magic potions", 0)
        {
            Potions = 2,
            Dress = new(0) { Colors = { ["Blue"] = Palette.White, ["Cream"] = Palette.Rose, ["Sky"] = Palette.Rose } },
            Props = ["unicorn_horn@Head", "unicorn_tail@Tail"],
            Sparks = [Palette.Pink, Palette.Yellow, Palette.Green, Palette.Blue, Palette.Violet],
        },
        new("Robot", "Best friend of all robots", 0)
        {
            Robots = 2,
            Dress = new(0) { Colors = { ["Blue"] = Palette.Grey, ["Cream"] = Palette.Blue, ["Sky"] = Palette.Yellow, ["Yellow"] = Palette.Red } },
            Props = ["robot_aerial@Head", "robot_key@Chest"],
        },
        new("King", "Ruler of all roads", 4000)
        {
            Dress = new(5, Hat: 2) { Colors = { ["Violet"] = Palette.Red, ["Orange"] = Palette.Violet } },
            Sparks = [Palette.Yellow, 0xFFE27A],
        },
        new("Lion", "Roars with the robots", 0)
        {
            Robots = 4,
            Dress = new(0) { Colors = { ["Blue"] = Palette.Yellow, ["Sky"] = Palette.Cream, ["Yellow"] = Palette.Orange } },
            Props = ["lion_mane@Head", "lion_tail@Tail"],
        },
    ];

    /// <summary>
    /// Must stay below the table: static fields are set in the order of the text, and roles would
    /// still be null here if it came later.
    /// </summary>
    public static Ownership Owned { get; } = new("SelectedCharater", "isPurchad", roles.Length);

    /// <summary>The portrait of a character, for shops.</summary>
    public static string Picture(int number) => $"runner/character_{number}";

    /// <summary>Gives a baby all costumes; it appears in the chosen one.</summary>
    public static List<clsCharacterSelection> Dress(SceneObject baby)
    {
        // A new list for each baby, because the things added below belong to this one baby and
        // must not be shared with another.
        var made = All();
        // The pairs fit because All keeps the order of the table.
        foreach (var (role, character) in roles.Zip(made))
        {
            foreach (var prop in role.Props)
            {
                // "kitten_ears@Head" gives the thing kitten_ears and the bone Head. Anything but
                // exactly two parts, such as a name without "@", throws while the baby is being
                // dressed.
                var (thing, bone) = prop.Split('@') is [var name, var node] ? (name, node) : throw new ArgumentException($"\"{prop}\" names no bone.");
                var worn = ModelTree.Read(Props, thing);
                // The baby carries the things of all roles at once, so each starts hidden;
                // otherwise it would wear every costume together.
                worn.Active = false;
                worn.Components.Add(new OnBone(bone));
                baby.Children.Add(worn);
                // Lets the selection find its own things again among all that hang on the baby.
                character.EnableObjects.Add(worn);
            }
            // Without colours there is no effect to build, and character.Effect is left unset.
            if (role.Sparks.Length == 0) continue;
            character.Effect = Sparkles(role.Sparks);
            baby.Children.Add(character.Effect);
        }
        // Added when the list is complete, so that it finds the things and effects of each
        // character in place.
        baby.Components.Add(new IntroCharacterChange { CharacterSelection = made });
        return made;
    }

    /// <summary>What they are called and cost.</summary>
    public static List<clsCharacterSelection> All() =>
    [
        .. roles.Select(static (role, number) => new clsCharacterSelection
        {
            ID = number, CharacterName = role.Name, Discripation = role.About,
            Price = role.Price, Robots = role.Robots, Potions = role.Potions, Dress = role.Dress,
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
                // InWorld leaves the stars where they were born while the baby moves on. Each one
                // grows from a fifth of its size to the full size and shrinks to nothing, so none
                // vanishes abruptly.
                Rate = 11, Most = 14, InWorld = true, Source = Source.Ball, SourceSize = new(1.5f), Speed = (0.2f, 0.8f), Life = (0.6f, 1),
                Size = (0.18f, 0.4f), Spin = (-160, 160), SizeOverLife = [0.2f, 1, 0], ColorOverLife = [Color.White], Colors = colors,
            },
        },
    };

    /// <summary>
    /// One row of the table. What a role leaves out falls back to a default that the code above can
    /// handle without a special case.
    /// </summary>
    sealed record Role(string Name, string About, int Price)
    {
        /// <summary>
        /// Robots and Potions are 0 unless set, and All hands them on beside the price.
        /// </summary>
        public int Robots { get; init; }
        public int Potions { get; init; }
        /// <summary>
        /// Null for the Baby, the one role that sets no costume.
        /// </summary>
        public Costume? Dress { get; init; }

        /// <summary>Things of the costume model and the bones on which they hang, as "ears@Head".</summary>
        public string[] Props { get; init; } = [];

        /// <summary>
        /// Colours of the stars; empty means that the role leaves none behind.
        /// </summary>
        public Color[] Sparks { get; init; } = [];
    }
}
