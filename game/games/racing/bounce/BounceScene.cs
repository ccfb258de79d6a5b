/*
 * Builds the object tree of an endless pillow fight and wires its parts together. Objects makes
 * the parts that others refer to first, with the help of the small static methods below it, and
 * then returns the tree that holds them. The same instances go both into the tree and into the
 * components that drive them, so a part must be made once and passed on, not made again. The land
 * scrolls past while the hero is met by enemies from a spawner at the right, and two large touch
 * areas at the lower edge serve as the controls.
 */
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>A pillow fight at bedtime, on a quilt that has no end.</summary>
public sealed class BounceScene : Scene
{
    /// <summary>What lies over everything else in the world.</summary>
    public const int FrontLayer = 8;

    /// <summary>Height of the quilt.</summary>
    public const float Ground = -1.15f;

    /// <summary>
    /// View turns this into a field of view of twice the arctangent of 2.2 over the camera's
    /// distance, so the picture reaches 2.2 units up and down at the depth of the fight. Outlook
    /// gets the same number.
    /// </summary>
    const float HalfView = 2.2f; // units from the middle to the upper edge where the fight is
    const float Narrow = 1.72f, Upright = 1.35f; // width by height; narrower pictures show more above and below
    /// <summary>
    /// Scroll speeds count repeats of a picture, so this is divided by the length of one repeat:
    /// the quilt runs at 2 / 3.8, about 0.53 repeats a second, the blankets at 2 / 21.12, about
    /// 0.09. Both then pass at the same two units a second.
    /// </summary>
    const float Pace = 2; // units of the land that pass in a second
    const float ButtonSize = 1.1f, EdgeX = 3.8f, ButtonY = -1.6f;
    const float HalfTouched = 20; // units from the middle to all sides
    /// <summary>
    /// A picture 1.72 times as wide as high reaches about 2.2 * 1.72 = 3.8 units to each side, so
    /// enemies start beyond its right edge.
    /// </summary>
    const float SpawnerX = 6;

    const float PillowVolume = 1.3f; // pillows are heard above the tune

    /// <summary>Of a button: a hand that points there from below hides no pillow.</summary>
    const string Rim = "Rim";

    static readonly TextStyle digits = new(62, Palette.Ink), recordDigits = new(190, Color.White) { Outline = 18, OutlineColor = Palette.Ink };

    public override Orientation Orientation => Orientation.Landscape;
    public override string? Music => "music/bounce";

    /// <summary>
    /// Labels, buttons, lives and the title are locals because the game controller, the lesson and
    /// the display need the very same objects.
    /// </summary>
    public override IEnumerable<SceneObject> Objects()
    {
        var content = Run.Current.Content;
        // Outlook and the main camera share this lens. The front camera gets one of its own from a
        // second call of View, with equal numbers, so that both layers coincide in the picture.
        var lens = View();
        // ToArray matters: a lazy sequence would make new hearts each time it is walked through,
        // and the hero would then hold others than those on the display.
        var lives = Enumerable.Range(1, 3).Select(Life).ToArray();
        var hero = Hero.Make(lives, out var wardrobe, out var effects);
        var background = Background();
        var (left, right) = (Button("Swing", "bounce/swing"), Button("Jump", "bounce/jump"));
        // AtEdge puts each button into a seat and returns the seat. The locals left and right
        // still name the buttons themselves, which get more children below.
        var lowerEdge = new SceneObject("Lower edge") { Children = { AtEdge(left, -1), AtEdge(right, 1) } };
        var (score, highScore, total, record) = (new Label("", digits), new Label("", digits), new Label("", digits), new Label("", recordDigits));
        var (fps, down) = (new Label("", digits) { Anchor = Anchor.Left }, new Label("", digits) { Anchor = Anchor.Left });
        var scoreBox = new Pill("Score", "bounce/pillow", score, new(Anchor.Top, 300, 100, 0, 34));
        var highBox = new Pill("High score", "bounce/crown", highScore, new(Anchor.TopRight, 300, 100, -30, 34));
        var totalBox = new Pill("Total", new Image("bounce/feather") { Tint = 0x8FB8FF }, total, new(Anchor.TopRight, 330, 100, -30, 148));
        var title = new ClipPlayer(Titles.In);
        var titleBox = new SceneObject("Title")
        {
            Children = { new("Name") { Components = { new Place(Anchor.Top, 880, 317, 110, 220), new Image("bounce/title"), title } } },
        };
        var newRecord = NewRecord(record);
        var start = new SceneObject("Start")
        {
            Layer = FrontLayer,
            Position = new(-0.7f, -0.09f, -0.1f),
            Components = { new Sprite("ui/hand") { Size = new(0.95f), FlipX = true, DrawOrder = 21 }, new PB_Blink { _blinkSpeed = 0.6f } },
        };
        // The hand hangs on the jump button and the wardrobe sign on the swing button, so that
        // each keeps its place beside its button wherever the seat goes.
        right.Children.Add(start);
        left.Children.Add(new("Wardrobe")
        {
            Layer = FrontLayer,
            Components = { new Sprite("ui/dress") { Size = new(ButtonSize), DrawOrder = 21 }, new WardrobeSign() },
        });

        // Each background layer must carry a ScrollingTextures, since the controller gets one from
        // every layer.
        var game = new PB_GameController
        {
            _playerSprites = [3, 4, 7, 6, 5], Wardrobe = wardrobe,
            Background = [.. background.Select(static layer => layer.Get<ScrollingTextures>())],
            _title = title, _titleContainer = titleBox, _startText = start, _newRecord = newRecord,
            _scoreContainer = scoreBox, _highScoreContainer = highBox, _totalScoreContainer = totalBox,
            _scoreText = score, _highScoreText = highScore, _totalScoreText = total,
            _startSound = content.Get<Clip>("effects/level_start"), _newRecordSound = content.Get<Clip>("effects/win_big"),
        };
        // A missing level file counts as an empty text, and errors of reading go to the log.
        var waves = PB_SpawnerWave.Read(content.Text("levels/bounce.txt") ?? "", kinds: 7, Run.Current.Log.Error);
        // The right button comes first here, but PB_Controller takes the left one first. Both are
        // scene objects, so the compiler would not notice a swap.
        var lesson = new Lesson(hero, right, left);
        var gameObject = new SceneObject("Game") { Components = { game, new SoundController { EffectsVolume = PillowVolume }, lesson } };
        var sky = new Image("bounce/sky") { Fit = Fit.Cover };
        // Relies on the order in Background: 0 is the mountains, 1 the blankets, both with a
        // Sprite, and 2 the quilt with a MeshVisual.
        var hours = new Hours(background[2].Get<MeshVisual>(), sky, background[0].Get<Sprite>(), background[1].Get<Sprite>());
        return
        [
            new("Sky") { Components = { new Canvas { Depth = -1 }, hours }, Children = { new("Evening") { Components = { sky } } } },
            new("Outlook")
            {
                Components = { new Outlook(hero, lowerEdge, HalfView, lens) },
                Children =
                {
                    new("Main Camera")
                    {
                        // The mask leaves out layer 8 alone, which the front camera, a child and
                        // so moving along, draws afterwards. Both clear only depth, so what was
                        // drawn earlier, such as the sky on its canvas of depth -1, stays visible.
                        Position = new(0, 0, -PB_Camera.Distance),
                        Components = { new Camera { Clear = Clear.Depth, Far = 60, Layers = ~(1u << FrontLayer) }, lens, new PB_Camera() },
                        // The quilt would hide the buttons, and pillows that fall out of the picture.
                        Children =
                        {
                            new("Front Camera") { Components = { new Camera { Clear = Clear.Depth, Depth = 1, Layers = 1u << FrontLayer }, View() } },
                        },
                    },
                    lowerEdge,
                },
            },
            new("Light")
            {
                Components = { new SceneLight { Floor = Ground, ShadowReach = 24, Key = new(1.05f, 0.95f, 0.92f), Sky = new(0.34f, 0.32f, 0.48f) } },
            },
            new("Controller") { Components = { new ZelvoraController(), new FillsWindow() } },
            .. background,
            new("Ground") { Tag = "Ground", Position = new(0, Ground - 0.5f, 0), Components = { new BoxCollider { Size = new(40, 1, 4), Friction = 0 } } },
            gameObject,
            hero,
            .. effects,
            new("Spawner")
            {
                Position = new(SpawnerX, Ground, 0),
                Components = { new PB_Spawner(new(waves, Run.Current.Random) { _minRandomWave = 9 }, EnemyTemplates.Make()) },
            },
            new("Buttons")
            {
                Components =
                {
                    new PB_Controller(left, right, gameObject, hero)
                    {
                        // The first picture of each pair is the one its button was made with; left
                        // is swing and right is jump, as in the calls of Button above.
                        _leftGraphics = content.Get<Texture>("bounce/swing"), _leftGraphicsDown = content.Get<Texture>("bounce/swing_down"),
                        _rightGraphics = content.Get<Texture>("bounce/jump"), _rightGraphicsDown = content.Get<Texture>("bounce/jump_down"),
                    },
                },
            },
            new("Display")
            {
                Components = { new Canvas() },
                Children =
                {
                    scoreBox, highBox, totalBox, titleBox, lives, newRecord,
                    new("Hint") { Components = { new PointingHand(() => lesson.Next?.Child(Rim)) { Lifted = () => lesson.Lift, FromBelow = true } } },
                    new("Frames")
                    {
                        Components = { new Place(Anchor.BottomLeft, 400, 80, 420, -100), fps, new FramesPerSecond(fps, down) },
                        Children = { new("Down") { Components = { new Place(Anchor.Center, 400, 80, 0, 80), down } } },
                    },
                    new HomeButton(),
                },
            },
        ];
    }

    /// <summary>Every window shows the enemies in time; an upright one from a little nearer.</summary>
    static Lens View() => new(2 * float.RadiansToDegrees(MathF.Atan(HalfView / PB_Camera.Distance))) { Narrow = Narrow, Upright = Upright };

    /// <summary>
    /// From far to near, at distances 26, 13 and 4. Hours picks layers by index, so a new one
    /// belongs at the end. The mountains move 0.025 repeats of 32.64 units, about 0.8 units a
    /// second, slower than the rest, which makes them look far away.
    /// </summary>
    static SceneObject[] Background() =>
    [
        Strip("Mountains", "bounce/far", 26, Ground - 0.9f, 1.7f, 5.2f, 0.025f),
        Strip("Blankets", "bounce/near", 13, Ground - 0.5f, 1.1f, 4, Pace / (19.2f * 1.1f)),
        new("Quilt")
        {
            Position = new(0, Ground, 4),
            Components =
            {
                new MeshVisual(Toy.Floor(44, 26, Tile), new Material
                {
                    Texture = Texture.Repeating("bounce/quilt"), Color = 0xEBDDF0, Gloss = 0.1f, Paint = fresh,
                }),
                new ScrollingTextures { horizontalScrollSpeed = Pace / Tile, verticalScrollSpeed = 0, scroll = false },
            },
        },
    ];

    /// <summary>
    /// Used for both the quilt's floor and its scroll speed; if the two differed, the quilt would
    /// no longer pass at Pace.
    /// </summary>
    const float Tile = 3.8f;

    /// <summary>Richer colours than the picture has.</summary>
    static readonly Paint fresh = new("""
        void paint(inout Surface s)
        {
            float grey = dot(s.color, vec3(0.3, 0.59, 0.11));
            s.color = max(mix(vec3(grey), s.color, 1.25), vec3(0));
        }
        """);

    /// <summary>A painted strip of land that repeats to both sides.</summary>
    static SceneObject Strip(string name, string picture, float distance, float bottom, float size, float height, float speed) => new(name)
    {
        Position = new(0, bottom, distance),
        Components =
        {
            new Sprite(Texture.Repeating(picture, onlyAcross: true))
            {
                // Four repeats of 19.2 * size units each, matching the texture scale of 4; the
                // speed of the blankets counts on that length. The negated distance draws the
                // mountains (-26) before the blankets (-13).
                Size = new(4 * 19.2f * size, height * size), Pivot = new(0.5f, 1), TextureScale = new(4, 1), DrawOrder = -(int)distance,
            },
            new ScrollingTextures { horizontalScrollSpeed = speed, verticalScrollSpeed = 0, scroll = false },
        },
    };

    /// <summary>
    /// Only the picture. AtEdge adds the touch area and the rim, so a button that skips it has
    /// neither.
    /// </summary>
    static SceneObject Button(string name, string picture) => new(name)
    {
        Layer = FrontLayer,
        Components =
        {
            new Sprite(picture) { Size = new(ButtonSize), DrawOrder = 20 },
        },
    };

    /// <summary>Small children don't aim: during a game all of its half of the picture belongs to a button.</summary>
    /// <param name="side">-1 is left.</param>
    static SceneObject AtEdge(SceneObject button, int side)
    {
        // Shifts the button from its seat towards the middle of the picture, by 1.1 * 0.58, about
        // 0.64 units.
        button.Position = new(-side * ButtonSize * 0.58f, 0, 0);
        // Takes the offsets of seat and button away again, so that the area ends at the middle of
        // the picture. On the left: -10 + 3.8 - 0.638 = -6.838; added to the button's place at
        // -3.8 + 0.638, that gives a centre at -10, and a width of 20 covers -20 to 0. The right
        // side mirrors this, so the areas meet without overlapping.
        var middle = side * HalfTouched / 2 - side * EdgeX - button.Position.X;
        // As a trigger it feels touches without stopping the bodies that pass through it.
        button.Components.Add(new BoxCollider { Size = new(HalfTouched, 2 * HalfTouched, 0.1f), Offset = new(middle, 0, 1), IsTrigger = true });
        // The hint looks this child up by its name on the button that the lesson wants pressed. It
        // sits above the button's centre, on the side towards the middle.
        button.Children.Add(new(Rim) { Layer = FrontLayer, Position = new(-side * 0.3f, 0.34f, 0) });
        return new(button.Name + " seat")
        {
            Position = new(side * EdgeX, ButtonY, 0),
            Components = { new PB_Align { _alignLeft = side < 0, _alignRight = side > 0 } },
            Children = { button },
        };
    }

    /// <summary>
    /// Numbers start at 1, which puts the hearts at 220, 324 and 428: 96 high, with 8 between them.
    /// </summary>
    static SceneObject Life(int number) => new("Life " + number)
    {
        Components = { new Place(Anchor.TopLeft, 96, 96, 69, 116 + 104 * number), new Image("ui/heart"), new PopIn() },
    };

    /// <summary>
    /// The label comes from Objects, since PB_NewRecord and the points share it. The delays let the
    /// winner pop in first, then the crown at 0.3 and the points at 0.4 seconds.
    /// </summary>
    static SceneObject NewRecord(Label record) => new("New record")
    {
        Components = { new PB_NewRecord(record) },
        Children =
        {
            new("Confetti") { Components = { new Confetti() } },
            new Rays(new(Anchor.Bottom, 1100, 1100, 0, 200), Palette.Yellow.Fade(0.5f)),
            new("Winner") { Components = { new Place(Anchor.Bottom, 620, 620, 0, 14), new Image("kit/glad"), new PopIn() } },
            new("Crown") { Components = { new Place(Anchor.Bottom, 300, 300, 0, -470), new Image("bounce/crown"), new PopIn { Delay = 0.3f } } },
            new("Points") { Components = { new Place(Anchor.Bottom, 900, 240, 0, -770), record, new PopIn { Delay = 0.4f } } },
        },
    };
}
