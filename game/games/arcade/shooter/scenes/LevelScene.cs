/*
 * Builds the object tree of one level from its plan. Objects() makes the bursts first, since the
 * factories for shots, sweets and ships take them as arguments, and then gives the pools, camera
 * and display to a GameControllerSCN. The pools it refers to are the same instances that the
 * returned list hangs in the scene.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>A level: the field in its sky and all that will fly over it.</summary>
public sealed class LevelScene(LevelPlan plan) : Scene
{
    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        var eye = Space.MainCamera(out var camera);
        SceneObject debris = Bursts.Debris(), pops = Bursts.Pops(), explosion = Bursts.Explosion();
        SceneObject foam = Bursts.Foam(), lostHeart = Bursts.LostHeart(), marker = Ships.Marker();
        var shots = new Shots(pops.Get<Burst>());
        var sweets = new Sweets(debris.Get<Burst>(), plan).Make();
        // Read twice below, for the scene and for EnemyKinds; without ToArray each reading would
        // build other pools.
        var visitors = Ships.Visitors(shots.Raspberries(), explosion.Get<Burst>()).Select(static ship => Stock(ship, 2)).ToArray();
        var (presents, display, pause) = (Stock(Ships.Present(), 20), new Display(plan.Lives), new PauseMenu());
        // Calls shots.Levels(), which adds to shots.Pools as Raspberries() did above, so both must
        // run before the list below spreads those pools.
        var ship = Ships.Rocket(shots, foam.Get<Burst>(), lostHeart.Get<Burst>(), marker);
        var lesson = new Lesson(debris.Get<Burst>());
        return
        [
            eye,
            .. Space.Sky(plan.CurrentLevel),
            .. Common.Objects(),
            debris, pops, explosion, foam, lostHeart, marker,
            .. sweets.Pools,
            .. shots.Pools,
            .. visitors,
            presents,
            new("Game")
            {
                Components =
                {
                    new GameControllerSCN(plan)
                    {
                        Camera = camera, AsteroidKinds = sweets.Kinds, AsteroidMaterials = Sweets.Looks,
                        EnemyKinds = [.. visitors.Select(static pool => pool.Get<Pool>())],
                        Pickups = presents.Get<Pool>(), StartMusic = Common.Music(plan.CurrentLevel), Display = display,
                    },
                    pause,
                },
            },
            ship,
            new("Hint") { Components = { new PointingHand(static () => GameControllerSCN.Instance.Hint) { Lifted = () => lesson.Lifted } } },
            lesson.Make(),
            display.Make(pause.Parts),
        ];
    }

    /// <summary>
    /// The pool is named after its template: "cat" with a count of 2 becomes "cats" with a stock of
    /// two.
    /// </summary>
    static SceneObject Stock(SceneObject template, int count) => new(template.Name + "s") { Components = { new Pool(template) { Stock = count } } };
}
