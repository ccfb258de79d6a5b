using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.TapGame;

/// <summary>The scene of every tap game: a jar, what falls into it, the hand that taps, and the page in front.</summary>
public class TapScene(Skin skin) : Scene
{
    const float EyeDistance = 22, ViewHeight = 11.9f;

    /// <summary>The middle of the picture.</summary>
    protected virtual float EyeHeight => 4.7f;

    /// <summary>Things fall from above the picture.</summary>
    protected virtual float ContainerHeight => 0.7f;

    protected Skin Skin => skin;

    Vector3 Eye => new(Jar.Middle, EyeHeight, -EyeDistance);

    /// <summary>The place in front of all pieces that covers this one.</summary>
    public static Vector3 InFrontOf(Vector3 place) => Camera.Main is { } eye ? Vector3.Lerp(place, eye.Object.WorldPosition, 0.08f) : place;

    public sealed override IEnumerable<SceneObject> Objects()
    {
        // Ready before the first tap, which must be heard at once.
        foreach (var sound in (IEnumerable<string>)[.. Sparks.Sounds, .. chack_csharp.Sounds, .. skin.Awards.Where(static a => a.Points > 0).Select(static a => a.Sound), .. skin.Voices])
            Run.Current.Content.Get<Clip>(sound);
        return Things();
    }

    IEnumerable<SceneObject> Things() =>
    [
        new("Place") { Components = { new Canvas { Depth = -1 } }, Children = { new("_background") { Components = { new Image(skin.Backgrounds[1]) { Fit = Fit.Cover }, new changeBackground(skin) } } } },
        With(new("Main Camera")
        {
            Position = Eye,
            Components =
            {
                new Camera { FieldOfView = 2 * MathF.Atan(ViewHeight / 2 / EyeDistance) * 180 / MathF.PI, Clear = Clear.Depth },
                new clickdetecting_csharp(skin),
            },
        }, HandParts()),
        new("Light") { Components = { new SceneLight { Floor = -2 } } },
        skin.Jar(),
        .. skin.Friend is { } friend ? (SceneObject[])[friend()] : [],
        .. Containers(),
        new("Killer") { Components = { Zone(-1), Zone(1), Below(), new killer_csharp(skin) } },
        new("Time") { Components = { new winlost_csharp(skin) } },
        Sparks.Make(),
        new("LoadAssetManager") { Components = { new LoadAssetManager() } },
        TapPage.Make(skin),
        .. More(),
    ];

    /// <summary>What a bigger game has besides.</summary>
    protected virtual IEnumerable<SceneObject> More() => [];

    /// <summary>What lies in the container at the start.</summary>
    protected virtual IEnumerable<SceneObject> PreparedPieces() => [];

    /// <summary>Components beside the spawner.</summary>
    protected virtual IEnumerable<Component> ContainerParts() => [];

    /// <summary>Components beside the hand that taps.</summary>
    protected virtual IEnumerable<Component> HandParts() => [];

    /// <summary>What holds all that falls; the one that is called "Container" is in play.</summary>
    protected virtual IEnumerable<SceneObject> Containers() => [Container()];

    protected SceneObject Container()
    {
        var container = With(new("Container") { Position = new(0, ContainerHeight, 0), Components = { new instantiate_csharp(skin), new Hint(skin), new Halos() } }, ContainerParts());
        foreach (var piece in PreparedPieces()) container.Children.Add(piece);
        return container;
    }

    /// <summary>Beside the jar.</summary>
    static BoxCollider Zone(int side) => new() { IsTrigger = true, Size = new(8, 9, 4), Offset = new(Jar.Middle + side * (Jar.Width / 2 + 0.5f + 4), -3.7f, 0) };

    static BoxCollider Below() => new() { IsTrigger = true, Size = new(24, 6, 4), Offset = new(Jar.Middle, -5.2f, 0) };

    static SceneObject With(SceneObject item, IEnumerable<Component> parts)
    {
        foreach (var part in parts) item.Components.Add(part);
        return item;
    }
}
