/*
 * Varies FindFaceScene by the kind given to the constructor, which decides three things together:
 * the sets of faces, the components of a coin, and how a coin is pressed. They have to match,
 * because each CoinFaces fetches from the coin the component that it changes. Flat coins also turn
 * off the game's ThreeDeeMode and get a flat camera, while the other kinds keep the base scene's
 * objects as they are.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Playhouse.Game.Frame.Touching;
using Playhouse.Game.Games.Puzzles.FindFace;
using Button = Playhouse.Game.Frame.Touching.Button;

namespace Playhouse.Stage.Puzzles.Coins;

/// <summary>Find the face with other coins: whole pictures as textures, forms in colours, or flat pictures with letters.</summary>
sealed class CoinsScene(CoinsScene.Kind kind) : FindFaceScene
{
    const float FlatSize = 5.4f;

    static readonly TextStyle letters = new(0.42f, Color.White) { Outline = 0.06f, OutlineColor = Palette.Ink };

    static readonly string[] toys =
    [
        "apple", "beach_ball", "bee", "bird", "butterfly", "car", "cat", "cow", "dog", "drum", "duck", "elephant", "fish", "frog", "lion", "owl", "pig",
    ];

    static readonly string[] places = ["crate", "candy", "fluff", "fish"];

    /// <summary>
    /// Functions, so that a mesh is made only when the faces are asked for, and a new one for each
    /// face.
    /// </summary>
    static readonly Func<Mesh>[] forms =
    [
        static () => Toy.Ball(0.8f), static () => Toy.Box(0.7f), static () => Toy.Cone(0.9f, 0.1f, 0.8f), static () => Toy.Capsule(0.4f, 0.95f),
        static () => Toy.Cylinder(0.8f, 0.5f), static () => Toy.Box(new System.Numerics.Vector3(0.4f, 0.9f, 0.4f)),
    ];

    static readonly Color[] colors = [Palette.Red, Palette.Blue, Palette.Green, Palette.Yellow, Palette.Violet, Palette.Orange, Palette.Pink];

    public enum Kind { Textures, Forms, Flat }

    /// <summary>
    /// Textures give 4 places times 5 pictures, 20 faces. Forms give 18, with a mesh for each
    /// colour because FormFaces uses one index for both. Flat coins have two independent sets, 17
    /// toys and 26 letters.
    /// </summary>
    protected override CoinFaces[] Faces => kind switch
    {
        Kind.Textures => [new TextureFaces([.. places.SelectMany(static place => Enumerable.Range(0, 5).Select(i => Picture($"tapgame/{place}_place_{i}")))])],
        Kind.Forms => [new FormFaces([.. Colors().Select(static (_, i) => forms[i % forms.Length]())], Colors())],
        _ => [new PictureFaces([.. toys.Select(static toy => Picture("pairs/" + toy))]), new TextFaces(Letters())],
    };

    public override IEnumerable<SceneObject> Objects()
    {
        var objects = base.Objects().ToList();
        if (kind != Kind.Flat) return objects;
        objects.Select(static item => item.Find<RotatingCoinsControl>()).First(static game => game is not null)!.ThreeDeeMode = false;
        var camera = objects.Select(static item => item.Find<Camera>()).First(static found => found is not null)!;
        (camera.Flat, camera.Size) = (true, FlatSize);
        return objects;
    }

    /// <summary>
    /// A flat coin starts with an empty sprite and text, which PictureFaces and TextFaces fill.
    /// </summary>
    protected override SceneObject Coin(string name) => kind switch
    {
        Kind.Textures => base.Coin(name),
        Kind.Forms => Gem(name),
        _ => new(name) { Components = { new Sprite { Size = new(1) }, new TextVisual("", letters) { Anchor = Anchor.Top, DrawOrder = 5 } } },
    };

    /// <summary>A flat coin is its own button.</summary>
    protected override SceneObject PlaceOf(SceneObject coin)
    {
        // The base puts the coin in its place first; the button then needs the coinid found there,
        // whose Choose it calls.
        var place = base.PlaceOf(coin);
        if (kind != Kind.Flat) return place;
        place.Components.Add(new InputController());
        place.Components.Add(new Button { Pressed = place.Get<coinid>().Choose, canPlaySound = false });
        return place;
    }

    static SceneObject Gem(string name)
    {
        // The same particles go to GemShining, as its number 0, and to the child that shows them;
        // they rest until FormFaces calls SetShining.
        var sparkles = new Particles("ui/star")
        {
            PlaysAtOnce = false, Glows = true, Rate = 4, Source = Source.Circle, SourceSize = new(0.5f), Speed = 0.1f, Life = 0.9f, Size = (0.15f, 0.3f),
            Spin = (-90, 90), SizeOverLife = [0, 1, 0], DrawOrder = 5,
        };
        return new(name)
        {
            Components = { new MeshVisual(), new GemShining(sparkles) },
            Children = { new("Sparkles") { Position = new(0, 0, -0.6f), Components = { sparkles } } },
        };
    }

    static Texture Picture(string name) => Run.Current.Content.Get<Texture>(name);

    static string[] Letters() => [.. Enumerable.Range(0, 26).Select(static i => ((char)('A' + i)).ToString())];

    /// <summary>
    /// With 6 forms and 7 colours the pairs repeat only after 42, so all 18 differ: face 7 is a red
    /// box, face 0 a red ball.
    /// </summary>
    static Color[] Colors() => [.. Enumerable.Range(0, 18).Select(static i => colors[i % colors.Length])];
}
