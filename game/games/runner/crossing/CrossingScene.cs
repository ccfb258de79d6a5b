using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>What both road crossings share: the town, its traffic and its toys. The field takes every shape of window.</summary>
public abstract class CrossingScene : Scene
{
    const int Bombs = 5;

    /// <summary>Where toys may lie: on pavements, on the green between the roads and on the roads, clear of the stick.</summary>
    protected static readonly (float X, float Z)[] WidePlaces =
    [
        (6, -6.8f), (-4, -3), (4, -4), (-8, 0.1f), (-3, 0.1f), (3, 0.1f), (8, 0.1f), (0, 3.3f), (-6, 3), (6, 3.5f), (-10, 7), (-5, 7), (0, 7), (5, 7), (10, 7),
        (10, -6.6f),
    ];

    public override Orientation Orientation => Orientation.Any;
    public override string? Music => "music/crossing";

    protected static Clip Sound(string name) => Engine.Run.Current.Content.Get<Clip>(name);

    /// <param name="turnToRight">Of a car that drives to the right, in degrees.</param>
    /// <param name="firstPlace">Of the journey.</param>
    protected static IEnumerable<SceneObject> Field(SceneObject baby, Crossing game, SceneObject[] cars, float turnToRight, int firstPlace)
    {
        var (light, towns) = (new SceneLight { ShadowReach = 70 }, Journey.Places.Select(Town.Make).ToArray());
        var (holder, bombs) = (new SceneObject("Cars"), Bangs.Bombs(Bombs));
        return
        [
            FieldCamera.Make(baby),
            new("Light") { Components = { light } },
            Town.Floor(),
            .. towns,
            Friends.Make(),
            baby,
            game.ReturnPoint,
            new("Game")
            {
                Components =
                {
                    new AudioSource(),
                    game,
                    new CarManager
                    {
                        Bombs = bombs, Cars = cars, InstancePoints = Town.InstancePoints, InstanceHolder = holder,
                        TurnToRight = turnToRight,
                    },
                    new Journey(towns, light, firstPlace),
                },
            },
            holder,
            .. bombs,
            Bangs.Burst("Picked", 10, 0.45f),
            Bangs.Burst("Delivered", 60, 0.8f, "voice/yay_0"),
            Bangs.Burst("Explosion", 70, 1, "effects/explosion_soft"),
            new("Controller") { Components = { new ZelvoraController() } },
        ];
    }
}
