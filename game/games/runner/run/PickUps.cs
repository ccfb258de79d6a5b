/*
 * Builds one template for each kind of thing on the road and the tables that say how often a stage
 * offers it. The constructor makes them all through Thing, Ride and Made, apart from the coins and
 * the thief, which have their own builders. Row, StageTable and Welcome then hand out these same
 * objects, not copies, so a change to a template reaches whatever refers to it.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The templates of everything that can be picked up in a run.</summary>
public sealed partial class PickUps
{
    const string Small = "runner/pickups", Rides = "runner/rides";
    const int CoinsInRow = 10;
    const float CoinGap = 2.5f;
    const float ToFirstToy = 58;

    /// <summary>Units behind the player at which a thing can be used again.</summary>
    const float Passed = 12;

    /// <summary>
    /// The order decides when a kind appears, since StageTable takes the first few: moving an entry
    /// forward offers it in an earlier stage.
    /// </summary>
    static readonly enumItemType[] ofStages =
    [
        enumItemType.Magnet, enumItemType.Shield, enumItemType.JumpBall, enumItemType.Motorcycle, enumItemType.Fly, enumItemType.jumping_ball,
        enumItemType.kart, enumItemType.jet_pack, enumItemType.Life, enumItemType.thife,
    ];

    /// <summary>
    /// Shared by the coins and by what Made builds, so that a new speed here changes both.
    /// </summary>
    static readonly MotionClip turning = new("Turning") { Curves = { { Property.Turn, Turns.Round(2.4f) } } };

    /// <summary>
    /// One mesh serves the plates of all things; only the material differs by colour.
    /// </summary>
    readonly Mesh plate = Toy.Disc(1.9f, 0.06f);

    public PickUps()
    {
        CoinRow = Coins(CoinsInRow);
        // Pools look for things by name, so the names of templates must differ: both rows leave
        // Coins with the same one and would be taken for each other.
        CoinRow.Name = "Coin Row";
        // The row starts at its point and reaches forward, so its length is added: 10 * 2.5 + 12 =
        // 37 units. With 12 alone it could be taken away while the player is still among the
        // coins.
        CoinRow.Components.Add(new AddToPool { Distance = CoinsInRow * CoinGap + Passed });
        SkyCoins = Coins(CoinsInRow);
        SkyCoins.Name = "Sky Coins";
        Shield = Thing("Shield", enumItemType.Shield, "shield", Palette.Blue, "effects/magic");
        Magnet = Thing("Magnet", enumItemType.Magnet, "magnet", Palette.Pink, "effects/gem");
        Rocket = Thing("Rocket", enumItemType.Fly, "rocket", Palette.Orange, "effects/unlock");
        Springs = Thing("Springs", enumItemType.JumpBall, "springs", Palette.Green, "effects/spring");
        Life = Thing("Life", enumItemType.Life, "life", Palette.Pink, "effects/star_3");
        // Made by hand instead of through Thing, because the box is needed again for its paper,
        // which AddRandomTexture gets.
        var gift = GiftBox.Make();
        Gift = Made("Gift", enumItemType.Gift, gift, 1.25f, Palette.Violet, new("effects/star_2"));
        Gift.Components.Add(new AddRandomTexture { rs = GiftBox.Paper(gift) });
        Robot = Thing("Robot", enumItemType.Robots, "robot", Palette.Sky, "effects/star_2");
        Potion = Thing("Potion", enumItemType.Potion, "potion", Palette.Green, "effects/star_2");
        Motorcycle = Ride("Motorcycle", enumItemType.Motorcycle, "bike", Palette.Orange);
        JumperBall = Ride("Jumper Ball", enumItemType.jumping_ball, "ball", Palette.Pink);
        // Has to follow Ride, since Made sets the place of the figure: 0.25 + 0.7 puts the ball at
        // a height of 0.95.
        JumperBall.Child("ball").Position += new Vector3(0, 0.7f, 0);
        JetPack = Ride("Jet Pack", enumItemType.jet_pack, "jet", Palette.Pink);
        Kart = Ride("Kart", enumItemType.kart, "kart0", Palette.Yellow);
        Kart.Get<Items>().isDestroye = true;
        Thief = MakeThief();
    }

    /// <summary>What item points place most: ten coins from the point onwards.</summary>
    public SceneObject CoinRow { get; }

    /// <summary>For points in the sky.</summary>
    public SceneObject SkyCoins { get; }

    public SceneObject Shield { get; }
    public SceneObject Magnet { get; }
    public SceneObject Rocket { get; }
    public SceneObject Springs { get; }
    public SceneObject Life { get; }
    public SceneObject Gift { get; }
    public SceneObject Robot { get; }
    public SceneObject Potion { get; }
    public SceneObject Motorcycle { get; }
    public SceneObject JumperBall { get; }
    public SceneObject JetPack { get; }
    public SceneObject Kart { get; }
    public SceneObject Thief { get; }

    /// <summary>One row of a table.</summary>
    /// <param name="apart">Metres between two of them; -1: any.</param>
    public clsItemsManagement Row(enumItemType type, int percentage, int apart = -1) =>
        new() { ItemType = type, Item = Of(type), SpawnPercentage = percentage, MinDistance = apart };

    /// <summary>The table of a numbered stage: the further it is, the more kinds of things it offers.</summary>
    public List<clsItemsManagement> StageTable(int stage)
    {
        // The numbers are not shares of one whole: stage 0 has 75 and three times 35, which makes
        // 180.
        List<clsItemsManagement> rows = [Row(enumItemType.Coin, 75)];
        // Whole division adds one kind every three stages: stages 0 to 2 offer three, stage 7
        // offers 3 + 2 = 5, and from stage 21 on all ten are there. Math.Min keeps later stages
        // within the array.
        for (var i = 0; i < Math.Min(3 + stage / 3, ofStages.Length); i++) rows.Add(Row(ofStages[i], 35));
        return rows;
    }

    /// <summary>Every run begins with a toy, whichever lane the baby takes.</summary>
    public void Welcome(SceneObject startBlock)
    {
        // Each lane gets its own point at the same distance, with the same four toys to choose
        // from.
        foreach (var lane in Street.Lanes)
            startBlock.Children.Add(new("Welcome")
            {
                Position = new(lane, Street.Surface, Street.Start + ToFirstToy),
                Components = { new GroupPoint { Obsticals = { Magnet, Shield, Springs, Motorcycle }, SpawnObjectAllways = true } },
            });
    }

    /// <summary>
    /// Gifts, robots and potions have no row in a table and end in the exception. A kind that is
    /// added to ofStages needs a line here, or StageTable throws once a stage reaches it.
    /// </summary>
    SceneObject Of(enumItemType type) => type switch
    {
        enumItemType.Coin => CoinRow,
        enumItemType.Shield => Shield,
        enumItemType.Magnet => Magnet,
        enumItemType.Fly => Rocket,
        enumItemType.kart => Kart,
        enumItemType.Life => Life,
        enumItemType.JumpBall => Springs,
        enumItemType.Motorcycle => Motorcycle,
        enumItemType.jumping_ball => JumperBall,
        enumItemType.jet_pack => JetPack,
        enumItemType.thife => Thief,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, "The road places it by itself."),
    };

    SceneObject Thing(string name, enumItemType type, string model, Color colour, string sound) =>
        Made(name, type, ModelTree.Read(Small, model), 1.25f, colour, new(sound));

    /// <summary>It sounds when the ride begins.</summary>
    SceneObject Ride(string name, enumItemType type, string model, Color colour) =>
        Made(name, type, ModelTree.Read(Rides, model), 0.8f, colour, new());

    /// <summary>
    /// Puts a figure on a glowing plate under one parent. Place and size of the figure are
    /// overwritten, so adjustments belong after the call. Only the figure gets the turning clip;
    /// plate and collider stand still.
    /// </summary>
    SceneObject Made(string name, enumItemType type, SceneObject look, float size, Color colour, clsAudio clip)
    {
        look.Position = new(0, 0.25f, 0);
        look.Scale = new(size);
        look.Components.Add(new ClipPlayer(turning) { Loops = true });
        var shine = new SceneObject("Plate")
        {
            Position = new(0, 0.03f, 0),
            Components = { new MeshVisual(plate, new Material(colour) { Glow = 0.6f }) { CastsShadow = false } },
        };
        // The name is also the key by which a pool finds the thing again, and AddToPool sits on
        // the parent so that figure and plate go together.
        return new(name)
        {
            Tag = Tags.Items,
            Layer = Layers.PickUps,
            Components =
            {
                new BallCollider { Radius = 1, Offset = new(0, 1, 0), IsTrigger = true },
                new Items { ItemsType = type, clip = clip },
                new AddToPool { Distance = Passed },
                new PerformanceDeactivator { g = shine },
            },
            Children = { look, shine },
        };
    }
}
