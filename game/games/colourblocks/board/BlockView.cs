using System.Globalization;
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Shows a block: follows it and the finger that holds it, gives way when it lands, swells and laughs with its run before it bursts.</summary>
sealed class BlockView(CellItem item, BlockLooks looks, Board board) : Component
{
    /// <summary>Seconds from the preview into the gate.</summary>
    public const float EnterTime = 0.28f;

    const float GrowTime = 0.16f, ShrinkTime = 0.14f, Swollen = 1.25f; // seconds, and times its size
    const float Squash = 0.16f, SpringSpeed = 24, SpringDamping = 9, SpringTime = 0.5f;
    const float Hurry = 24, Falls = 0.25f; // parts a second of the way to the finger or its cell; the part of a drop that it falls by itself
    const float LaughTime = 0.3f, LaughPause = 14; // seconds; each block has a pause of its own, up to twice as long
    const float HopHeight = 0.3f, HopSpeed = 7, HopWave = 0.7f; // at a party: cells, and turns a second and a column
    const float Trembles = 0.05f, TrembleSpeed = 45; // cells, and turns in 6.3 seconds
    const float HaloSize = 2.6f; // cells
    const float Shine = 0.22f, ShineSpeed = 7; // of one that is afraid
    const float KnockHeight = 1.5f, KnockSpeed = 13, KnockDamping = 3.5f; // cells; it comes back again and again, each time less far
    const float TumbleTime = 1.4f, Fall = 42, LeastSpring = 6, MostSpring = 17, Aside = 7, Spin = 400; // seconds, cells and degrees a second
    const float ShadeSize = 1.7f; // cells; the picture is soft around the block

    /// <summary>A block that falls is nearer to the light than one that lies.</summary>
    static readonly Vector3 shadeBelow = new(0.05f, -0.08f, 0), shadeFarBelow = new(0.14f, -0.22f, 0);

    /// <summary>Of all that is not in the way when the level is lost.</summary>
    static readonly Color dark = 0xA8A4D0;

    /// <summary>Around one that is in the way.</summary>
    static readonly Color halo = 0xFFD860;

    static readonly TextStyle fuse = new(0.57f, Color.White) { Outline = 0.05f, OutlineColor = TextStyle.Ink };

    /// <summary>For every whole second that a fuse can have.</summary>
    static readonly string[] seconds =
        [.. Enumerable.Range(0, CellItem.LongestFuse + 1).Select(static number => number.ToString(CultureInfo.InvariantCulture))];

    readonly BlockLook look = looks[item.cellType];

    // How long each movement has gone on, in seconds or as a part of its time; below 0 it has not begun.
    float landed = SpringTime, grown, enters = 1, swells = -1, shrinks = -1, knocks = -1, tumbles = -1;

    /// <summary>Where it was seen last in the falling piece: a block that has settled far below falls on from there.</summary>
    float seenRow = float.MinValue;

    Vector2 seen = item.Place;
    Vector2? runMiddle;
    Vector3 enteredFrom, knocksAt, flies;
    float spins, nextLaugh;
    bool waits, hurries, isInTheWay;
    SceneObject shade = null!;
    Sprite? gleam;
    TextVisual? label;

    public CellItem Item => item;

    public SceneObject Make()
    {
        var made = new SceneObject(item.cellType.ToString())
        {
            Position = Board.At(item.Place), Scale = Vector3.Zero,
            Components = { new Sprite(look.Picture) { Size = Vector2.One, DrawOrder = Layers.Blocks }, this },
        };
        shade = new("Shade") { Components = { new Sprite(looks.Shade) { Size = new(ShadeSize), DrawOrder = Layers.Shades } } };
        made.Children.Add(shade);
        if (item.cellType != CELL_TYPE.TntTimer) return made;
        label = new("?", fuse) { DrawOrder = Layers.Fuses };
        made.Children.Add(new("Fuse") { Position = new(0, -0.125f, 0), Components = { label } });
        return made;
    }

    /// <summary>So many cells it is seen before its place: under the finger that holds its piece, or nearly where the player has moved it.</summary>
    public Vector2 Ahead => seen - item.Place;

    public void Land() => landed = 0;

    /// <summary>A finger has touched it.</summary>
    public void Wobble()
    {
        landed = 0;
        nextLaugh = 0;
    }

    /// <summary>Gone without a trace.</summary>
    public void Vanish() => (shrinks, knocks) = (0, -1);

    /// <summary>There is no room for it in the gate: it knocks against what stands there.</summary>
    /// <param name="beside">The cell that it reaches.</param>
    public void Knock(Vector2 beside)
    {
        knocks = 0;
        (enteredFrom, knocksAt) = (Object.Position, Board.At(beside));
        ComeForward(look.Afraid);
    }

    /// <summary>The next piece has found it in its way.</summary>
    public void Stand()
    {
        (isInTheWay, landed) = (true, 0);
        Object.Add(new Sprite("match3/glow") { Size = new(HaloSize), Glows = true, Tint = halo, DrawOrder = Layers.Taken - 1 });
    }

    /// <summary>At the level's end it springs out of the well.</summary>
    public void Tumble()
    {
        tumbles = 0;
        flies = new(Random.Between(-Aside, Aside), Random.Between(LeastSpring, MostSpring), 0);
        spins = Random.Between(-Spin, Spin);
        ComeForward(look.Laugh);
        Get<Sprite>().Tint = Color.White;
        gleam?.Enabled = false;
    }

    /// <summary>It will go with others of its colour, about whose middle they swell together.</summary>
    public void Gather(Vector2 middle) => runMiddle ??= middle;

    /// <summary>It stays until the laser is over.</summary>
    public void Burst()
    {
        swells = 0;
        ComeForward(look.Laugh);
    }

    /// <summary>In front of all others it throws no shadow on the well.</summary>
    void ComeForward(Texture face)
    {
        shade.Active = false;
        (Get<Sprite>().DrawOrder, Get<Sprite>().Picture) = (Layers.Taken, face);
        label?.DrawOrder = Layers.Taken + 1;
    }

    protected override void Wake() => nextLaugh = Random.Between(0, 2 * LaughPause);

    protected override void LateUpdate()
    {
        if (tumbles >= 0) FlyOut();
        else if (knocks >= 0) BounceOff();
        else if (swells >= 0) Swell();
        else if (shrinks >= 0) Shrink();
        else Live();
    }

    void Live()
    {
        var isHeld = item.gridIndex >= 0 && Array.IndexOf(board.Grid.currentCellItems, item) >= 0;
        GoAhead(isHeld);
        seenRow = isHeld ? seen.Y + board.Lowered : Math.Min(seenRow, item.gridIndex / Grid.cols);
        if (!isHeld && seen.Y >= seenRow) seenRow = float.MinValue;
        var row = Math.Max(seen.Y, seenRow);
        Follow(Board.At(seen with { Y = row - Hop() }));
        Get<Sprite>().DrawOrder = isInTheWay ? Layers.Taken : isHeld ? Layers.Held : Layers.Blocks;
        shade.Position = isHeld ? shadeFarBelow : shadeBelow;
        var shown = isHeld || item.gridIndex < 0 ? 1 : board.Sight.Shown(row + 1); // the gate is above it
        Get<Sprite>().Tint = Color.Mix(Color.White, dark, isInTheWay ? 0 : board.Sight.Closeness).Fade(shown);
        shade.Active = shown == 1;
        LaughNowAndThen();
        Tremble(isInTheWay ? 1 : board.Gate.FearOf(item));
        label?.DrawOrder = Get<Sprite>().DrawOrder + 1;
        grown = Math.Min(1, grown + Time.Delta / GrowTime);
        landed += Time.Delta;
        var wobble = landed < SpringTime ? Squash * MathF.Sin(landed * SpringSpeed) * MathF.Exp(-landed * SpringDamping) : 0;
        var size = Ease.OutBack.At(grown) * (item.gridIndex < 0 ? board.NextSize : float.Lerp(board.NextSize, 1, enters));
        Object.Scale = new(size * (1 + wobble), size * (1 - wobble), 1);
        if (label != null) label.Text = item.gridIndex < 0 ? "?" : item.timer >= 1 ? seconds[(int)item.timer] : "!";
    }

    /// <summary>What the player does with it is seen at once.</summary>
    void GoAhead(bool isHeld)
    {
        var (isPulled, before) = (isHeld && board.Pull != default, seen.Y);
        var way = isPulled ? board.Pull : item.IsPushed || item.IsDropped ? (Grid.PlaceOf(item.gridIndex) - item.Place) * new Vector2(1, 1 - Falls) : default;
        hurries = way != default || (hurries && Vector2.Distance(seen, item.Place) > 0.02f);
        if (hurries) seen += (item.Place + way - seen) * Math.Min(1, Hurry * Time.Delta);
        else seen = item.Place;
        if (item.IsDropped && !isPulled) seen.Y = Math.Max(seen.Y, before); // let go far below its cell, it waits there
    }

    /// <summary>At the party a wave goes through the blocks.</summary>
    float Hop() => board.IsParty && item.isOnTargetGridCell ? HopHeight * Math.Max(0, MathF.Sin(HopSpeed * Time.Now - HopWave * item.Place.X)) : 0;

    void LaughNowAndThen()
    {
        nextLaugh -= Time.Delta;
        if (nextLaugh < -LaughTime) nextLaugh = Random.Between(LaughPause, 2 * LaughPause);
        Get<Sprite>().Picture = nextLaugh < 0 || board.IsParty ? look.Laugh : look.Picture;
    }

    void Tremble(float fear)
    {
        if (fear == 0)
        {
            gleam?.Enabled = false;
            return;
        }
        gleam ??= Object.Add(new Sprite(look.Afraid) { Size = Vector2.One, Glows = true });
        (gleam.Enabled, gleam.DrawOrder) = (true, Get<Sprite>().DrawOrder + 1);
        gleam.Tint = Color.White.Fade(Shine * fear * (isInTheWay ? 1 : 0.5f - 0.5f * MathF.Cos(ShineSpeed * Time.Now)));
        Get<Sprite>().Picture = look.Afraid;
        Object.Position += new Vector3(Trembles * fear * MathF.Sin(TrembleSpeed * Time.Now + item.Place.X), 0, 0);
    }

    /// <summary>From the preview it flies into the well.</summary>
    void Follow(Vector3 place)
    {
        if (item.gridIndex < 0) waits = true;
        else if (waits) (waits, enters, enteredFrom) = (false, 0, Object.Position);
        enters = Math.Min(1, enters + Time.Delta / EnterTime);
        Object.Position = enters < 1 ? Vector3.Lerp(enteredFrom, place, Ease.InOutSine.At(enters)) : place;
    }

    void FlyOut()
    {
        tumbles += Time.Delta / TumbleTime;
        flies.Y -= Fall * Time.Delta;
        Object.Position += flies * Time.Delta;
        Object.Turn += new Vector3(0, 0, spins * Time.Delta);
        if (tumbles >= 1) Object.Remove();
    }

    void BounceOff()
    {
        knocks += Time.Delta;
        var (way, after) = (Math.Min(1, knocks / EnterTime), Math.Max(0, knocks - EnterTime));
        var away = KnockHeight * MathF.Abs(MathF.Sin(KnockSpeed * after)) * MathF.Exp(-KnockDamping * after);
        Object.Position = Vector3.Lerp(enteredFrom, knocksAt, way) + new Vector3(away, 0.2f * away, 0);
        Object.Scale = new(float.Lerp(board.NextSize, 1, way));
    }

    void Swell()
    {
        swells += Time.Delta;
        var part = swells / Laser.Duration;
        var size = 1 + (Swollen - 1) * Ease.OutBack.At(Math.Min(1, 2.5f * part));
        var middle = runMiddle ?? item.Place;
        Object.Position = Board.At(middle + (item.Place - middle) * size);
        Object.Scale = new(size);
        if (part >= 1) Object.Remove();
    }

    void Shrink()
    {
        shrinks += Time.Delta / ShrinkTime;
        Object.Scale = new(Math.Max(0, 1 - shrinks));
        if (shrinks >= 1) Object.Remove();
    }
}
