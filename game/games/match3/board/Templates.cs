/*
 * Maps each template name to a function that builds a new scene object on every call. All lists
 * the fixed names first, then adds a plain chip and one bomb of each Powerup for every colour. The
 * larger builders rest on the smaller: Bomb and Mix dress up a Chip with pictures that spin, throb
 * or glow, while Layered and Bits serve blockers and their crumbs.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Everything that can stand on the board or fly over it, by name.</summary>
sealed class Templates(Skin skin, Pictures pictures)
{
    /// <summary>
    /// FrameWidth is how far a cell's frame reaches out on each side. The floor and tile of a
    /// neighbouring cell lie in nearer layers and cover it, so it shows only where no neighbour is.
    /// </summary>
    const float Cell = Field.slotoffset, ChipSize = 0.73f, FrameWidth = 0.11f;

    static readonly Color jellyColor = 0xFF7AB8, stoneColor = 0x98A2B3, sparkColor = 0xFFB81A;

    /// <summary>The sign that a bomb's chip sits in: its picture, its size, the chip's size, and degrees a second.</summary>
    static readonly (string Picture, float Size, float Chip, float Spin)[] signs =
        [("bomb", 0.9f, 0.52f, 0), ("cross", 0.94f, 0.5f, 0), ("rainbow", 0.8f, 0.52f, -120)];

    public static Dictionary<string, Func<SceneObject>> Of(Skin skin, Pictures pictures) => new Templates(skin, pictures).All();

    Dictionary<string, Func<SceneObject>> All()
    {
        Dictionary<string, Func<SceneObject>> all = new()
        {
            ["SlotEmpty"] = EmptySlot,
            ["SugarDrop"] = () => new() { Children = { Picture("Cup", "cup", 0.56f, Layers.Marks, y: -0.56f) } },
            ["Teleport"] = () => new() { Scale = new(1, 0.42f, 1), Children = { Spinning(Picture("Whirl", "swirl", Cell, Layers.Marks), 240) } },
            ["Wall"] = () => Picture("Wall", "wall", 0.84f, Layers.Wall),
            ["Jelly"] = () => Layered(0.69f, Layers.Jelly, new("JellyCrush", pictures["jelly_1"], pictures["jelly_2"])),
            ["Block"] = () => Layered(0.72f, Layers.Blocker, new("BlockCrush", pictures["block_1"], pictures["block_2"], pictures["block_3"])),
            ["Branch"] = () => Layered(0.76f, Layers.Blocker, new("BranchCrush", pictures["branch"]) { TurnsAnyWay = true }),
            ["Weed"] = () => Layered(0.78f, Layers.Blocker, new("WeedCrush", pictures["weed"]) { TurnsAnyWay = true }),
            ["Stone"] = () => Chip(new(pictures["stone"]), ChipSize),
            ["Sugar"] = () => Chip(new(pictures["sugar"]), ChipSize, Aura(0x5CC8FF)),
            ["CrossCrossMixEffect"] = () => Mix("cross", "cross"),
            ["SimpleSimpleMixEffect"] = () => Mix("bomb", "bomb"),
            ["SimpleCrossMixEffect"] = () => Mix("cross", "bomb"),
            ["ColorColorMixEffect"] = () => Mix("rainbow", "rainbow"),
            ["CrossColorMixEffect"] = () => Mix("rainbow", "cross"),
            ["SimpleColorMixEffect"] = () => Mix("rainbow", "bomb"),
            ["BlockCrush"] = () => Bits("shard", skin.Crumbs, "BlockCrush"),
            ["BranchCrush"] = () => Bits("shard", skin.Twigs, "BlockCrush"),
            ["StoneCrush"] = () => Bits("shard", stoneColor, "BlockCrush"),
            ["WeedCrush"] = () => Bits("shard", skin.Leaves, "WeedCrush"),
            ["JellyCrush"] = () => Bits("drop", jellyColor, "JellyCrush"),
            ["ScoreBubble"] = ScoreBubble.Make,
            ["Lightning"] = Lightning.Make,
        };
        // The variables inside the loop are new on each pass, so every stored function keeps its
        // own id, faces and kind.
        foreach (var id in Enumerable.Range(0, LevelProfile.Colors))
        {
            var color = Pictures.chipTypes[id];
            // Fetched once while the dictionary is filled, then shared by the plain chip and the
            // bombs of this colour.
            Texture[] faces = [pictures.Chip(id), pictures.Chip(id, "_blink"), pictures.Chip(id, "_glad")];
            all["SimpleChip" + color] = () => Chip(new(faces), ChipSize);
            // The name starts with the enum member's own name, as in "SimpleBomb" plus the colour,
            // so renaming a member also renames its templates.
            foreach (var kind in Enum.GetValues<Powerup>()) all[kind + color] = () => Bomb(kind, id, faces);
        }
        return all;
    }

    /// <summary>Each cell brings its piece of the frame, which so follows any shape.</summary>
    SceneObject EmptySlot() => new()
    {
        Components = { new Sprite(pictures["tile"]) { Size = new(Cell * 0.995f), DrawOrder = Layers.Tile } },
        Children =
        {
            Picture("Floor", "tile", Cell * 1.12f, Layers.Floor, tint: skin.Grout),
            new("Edge")
            {
                Children =
                {
                    Picture("Frame", "tile", Cell + 2 * FrameWidth, Layers.Frame, tint: skin.Frame),
                    Picture("Rim", "tile", Cell + 2.5f * FrameWidth, Layers.FrameRim, y: -0.03f, tint: skin.FrameRim),
                },
            },
        },
    };

    SceneObject Bomb(Powerup kind, int id, Texture[] faces)
    {
        // The number behind the kind picks the row, so the signs must stand in the order of
        // Powerup, and a new kind needs a row of its own.
        var (picture, size, chip, spin) = signs[(int)kind];
        var sign = Picture("Sign", picture, size, Layers.Sign);
        // A spin of zero marks a sign that throbs instead of turning.
        if (spin != 0) Spinning(sign, spin);
        else sign.Components.Add(new ClipPlayer(BoardClips.Throb) { Loops = true });
        if (kind == Powerup.SimpleBomb)
        {
            // The spark hangs on the sign and not on the chip, so it moves along with the
            // throbbing.
            var spark = Spinning(Picture("Spark", "sparkle", 0.3f, Layers.Blocker, tint: sparkColor), 400);
            spark.Position = new(0.33f, 0.36f, 0);
            sign.Children.Add(spark);
        }
        // The chip is smaller than its sign, for instance 0.52 against 0.9, and lies in front of
        // it, so the sign stays visible around it.
        var bomb = Chip(new(faces), chip, sign, Aura(BoardEffects.Colors[id]));
        bomb.Components.Add(new ChipAnimationEvent(BoardClips.Rest));
        return bomb;
    }

    /// <summary>
    /// The outer picture becomes the spinning sign and the inner one the chip in front: "rainbow"
    /// with "cross" shows a cross on a turning rainbow.
    /// </summary>
    SceneObject Mix(string outer, string inner)
    {
        var item = Chip(new(pictures[inner]), 0.7f, Spinning(Picture("Sign", outer, 0.95f, Layers.Sign), -500), Aura(Fireworks.Gold));
        // Chip adds a player without a clip, so the mix's clip is set on it afterwards.
        item.Get<ClipPlayer>().Clip = BoardClips.Mix;
        return item;
    }

    /// <summary>
    /// Larger than chip and sign and in a layer behind both, so it shows as a rim of light.
    /// </summary>
    SceneObject Aura(Color color) => Picture("Aura", "glow", 1.25f, Layers.Aura, tint: color);

    /// <summary>The view moves the object, and clips its child "Body".</summary>
    static SceneObject Chip(ChipView view, float size, params SceneObject[] wears)
    {
        SceneObject body = new("Body") { Components = { new Sprite { Size = new(size), DrawOrder = Layers.Chip } } };
        // Parts hang below the body, so whatever moves or scales the body carries them along.
        foreach (var part in wears) body.Children.Add(part);
        return new() { Components = { new ClipPlayer(), view }, Children = { body } };
    }

    /// <summary>
    /// The sprite has no picture yet. LayeredView.Follow gives it one and must be called before the
    /// view's first LateUpdate, which reads the layer count through the function passed there. The
    /// view finds sprite and player on its own object, so all three belong together.
    /// </summary>
    static SceneObject Layered(float size, int layer, LayeredView view) =>
        new() { Components = { new Sprite { Size = new(size), DrawOrder = layer }, new ClipPlayer(), view } };

    SceneObject Bits(string picture, Color color, string sound)
    {
        // Building the object already plays the sound, so call this only at the moment of the
        // crush.
        AudioAssistant.Shot(sound);
        // The spray does not loop and takes its object away itself, so the caller need not remove
        // it.
        var bits = BoardSprays.Splashes(pictures[picture], color, most: 9);
        (bits.Bursts, bits.Size, bits.Length, bits.Loops, bits.RemovesObject) = ([new(0, 9)], (0.14f, 0.3f), 0.1f, false, true);
        return new("Bits") { Components = { bits } };
    }

    /// <summary>
    /// A negative y moves the picture down, as for the rim below the frame. Without a tint it is
    /// white, which leaves the picture's colours as they are.
    /// </summary>
    SceneObject Picture(string name, string picture, float size, int layer, float y = 0, Color? tint = null) => new(name)
    {
        Position = new(0, y, 0),
        Components = { new Sprite(pictures[picture]) { Size = new(size), DrawOrder = layer, Tint = tint ?? Color.White } },
    };

    /// <summary>
    /// Changes the given item and returns the same one, so a call can wrap Picture in place. The
    /// sign of the degrees sets the direction.
    /// </summary>
    static SceneObject Spinning(SceneObject item, float degrees)
    {
        item.Components.Add(new Drift { Spin = degrees });
        return item;
    }
}
