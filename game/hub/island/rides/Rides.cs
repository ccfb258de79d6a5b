/*
 * Builds the rides of the fairground, each with its model, looping sound, flickering lamps and the
 * motions that drive its parts. An entry of All holds a function, so nothing is loaded until a
 * caller invokes it, and each call makes new motions with a state of their own. That function
 * hands a RideMachine to the private Make, which reads the model and puts the machine on its root.
 * The paths given to the motions name parts of that model, and the machine looks them up when it
 * wakes.
 */
using System.Collections.Immutable;
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub.Island;

/// <summary>The sixteen rides: which parts of their models move, and how.</summary>
public static class Rides
{
    /// <summary>
    /// The pictures are numbered from 1, so this asks for lamps1 to lamps4; at 5 pictures a second
    /// one round of them takes 0.8 seconds.
    /// </summary>
    const int LampPictures = 4;
    const string Roof = "Roof"; // throws no shadow on the baby

    /// <summary>
    /// Alongside comes last in its machine because it reads where the seat has got to in the same
    /// step. A part inherits the turn of the one that holds it, so some motions take it back: a
    /// Riesenrad gondola that began at 15 gets 15 - 30 = -15 when the wheel is at 30, and so keeps
    /// its first tilt. Counted paths are filled from 1: {0:00} with 24 runs from 01 to 24, and a
    /// count of 4 with 4 each finds 16 parts.
    /// </summary>
    public static readonly ImmutableArray<Ride> All =
    [
        new("Autoscooter", () => Make("Autoscooter", "ride_hum_loop",
            new RideMachine(new Turning(25).Turns("wagen_center", Yaw)))),

        new("Booster", () => Make("Booster", "ride_whirl_loop",
            new RideMachine(
                new Turning(60).Turns("plattform_typ_01b/teller_null/teller", Yaw),
                new Turning(-210).Turns("plattform_typ_01b/teller_null/teller/kreuz{0}", Yaw, 4),
                new RandomSwing().Turns("plattform_typ_01b/teller_null/teller/kreuz{0}/arm{1}/gondel_achse/gondel", RollFromYaw, 4, each: 4))
            { StepsAtStart = true })),

        new("Breakdancer", () => Make("Breakdancer", "ride_whirl_loop",
            new RideMachine(
                new Turning(60).Turns("plattform_typ_01a/teller_null/teller", Yaw),
                new Turning(-210).Turns("plattform_typ_01a/teller_null/teller/kreuz_0{0}", Yaw, 4),
                new RandomSwing().Turns("plattform_typ_01a/teller_null/teller/kreuz_0{0}/gondel{1}", YawFromYaw, 4, each: 4),
                new Alongside { TurnsSeat = true })
            { StepsAtStart = true })),

        new("Condor", () => Make("Condor", "ride_lift_loop",
            new RideMachine(
                new LiftCycle(rest: 3.45f, top: 37.6f, speed: 2, wait: 5).Moves("plattform_typ_02a/mast/hubwerk", static y => new(0, y, -1.758529f)),
                new Turning(50).Turns("plattform_typ_02a/mast/hubwerk/arm_halter", Yaw),
                new Turning(-120).Turns("plattform_typ_02a/mast/hubwerk/arm_halter/arm{0}/ring", Yaw, 4)), size: 0.46f)),

        new("Dampfkarussell", () => Make("Dampfkarussell", "ride_steam_loop",
            new RideMachine(new Turning(30).Turns("drehteller", Yaw)))),

        new("Flyaway", () => Make("Flyaway", "ride_whirl_loop",
            new RideMachine(
                new LiftCycle(rest: 0, top: 75, speed: 6, wait: 5, end: 0.01f)
                    .Turns("plattform/arm", Pitch)
                    .Turns("plattform/arm/teller/teller_arm_{0:00}/gondel", static a => new(-a, 10, 0), 18),
                new Turning(100).Turns("plattform/arm/teller", Yaw)))),

        new("FlyingCircus", () => Make("FlyingCircus", "ride_swing_loop",
            new RideMachine(
                new Turning(40).Turns("plattform/staender/arm1", Roll),
                new Turning(-80).Turns("plattform/staender/arm1/arm2", Roll),
                new Turning(110).Turns("plattform/staender/arm1/arm2/gondel", Yaw)))),

        new("Freefall", () => Make("Freefall", "ride_lift_loop",
            new RideMachine(new Swaying(1).Moves("plattform/mast/gondel", static s => new(0, 14.1f * MathF.Sin(s) + 14, 0)))
            { StepsAtStart = true }, size: 0.5f)),

        new("Frisbee", () => Make("Frisbee", "ride_swing_loop",
            new RideMachine(
                new Swaying(1).Turns("plattform/staender/arm", static s => new(90 * MathF.Sin(s), 90, 0)),
                new Turning(80).Turns("plattform/staender/arm/gondel", Yaw))
            { StepsAtStart = true })),

        new("Octopus", () => Make("Octopus", "ride_whirl_loop",
            new RideMachine(
                new Turning(65).Turns("dreharm", Yaw),
                new Swaying(2)
                    .Turns("dreharm/arm1", static s => new(0, 0, 11 + 11 * MathF.Sin(s)))
                    .Turns("dreharm/arm2", static s => new(0, 90, 11 - 11 * MathF.Sin(s)))
                    .Turns("dreharm/arm3", static s => new(0, 180, 11 + 11 * MathF.Sin(s)))
                    .Turns("dreharm/arm4", static s => new(0, 270, 11 - 11 * MathF.Sin(s))),
                new Turning(-180).Turns("dreharm/arm{0}/kreuzcenter", Yaw, 4),
                new Alongside { TurnsSeat = true })
            { StepsAtStart = true })),

        new("Riesenrad", () => Make("Riesenrad", "ride_chimes_loop",
            new RideMachine(
                new Turning(25)
                    .Turns("plattform/staender/rad_main", Roll)
                    .Turns("plattform/staender/rad_main/rad_arm_{0:00}/gondel_color1", static (a, first) => new(0, 0, first.Z - a), 24)))),

        new("Schiffschaukel", () => Make("Schiffschaukel", "ride_swing_loop",
            new RideMachine(new Swaying(1).Turns("plattform/staender/gondel_arm", static s => new(0, 0, 80 * MathF.Sin(s)))))),

        new("Takeoff", () => Make("Takeoff", "ride_whirl_loop",
            new RideMachine(
                new LiftCycle(rest: 6.59f, top: 55, speed: 4, wait: 4).Turns("plattform/arm", Pitch),
                new Turning(80).Turns("plattform/arm/teller", Yaw),
                new Turning(150)
                    .Turns("plattform/arm/teller/gondel1", Yaw).Turns("plattform/arm/teller/gondel3", Yaw)
                    .Turns("plattform/arm/teller/gondel2", static a => new(0, -a, 0)).Turns("plattform/arm/teller/gondel4", static a => new(0, -a, 0)))
            { StepsAtStart = true })),

        new("Topscan", () => Make("Topscan", "ride_swing_loop",
            new RideMachine(
                new Turning(50).Turns("arm1/arm2_null/arm2", Yaw),
                new Turning(90).Turns("arm1/arm2_null/arm2/drehkreuz_null/drehkreuz", Yaw),
                new Swaying(2).Turns("arm1/arm2_null/arm2/drehkreuz_null/drehkreuz/gondel{0}",
                    static (s, first) => new(0, first.Y, 60 * MathF.Sin(s + first.Y)), 6))
            { StepsAtStart = true })),

        new("Topspin", () => Make("Topspin", "ride_swing_loop",
            new RideMachine(
                new TopspinArms().Turns("rotationsarm_achse", Pitch).Turns("rotationsarm_achse/gondel", Pitch),
                new Alongside())
            { StepsAtStart = true })),

        new("WildeMaus", () => Make("WildeMaus", "ride_rattle_loop", new RideMachine(new CarClips(Model("WildeMaus"))))),
    ];

    /// <summary>
    /// Pitch, Yaw and Roll give the whole turn, not an addition: the other two axes become 0,
    /// whatever the model had there.
    /// </summary>
    static Vector3 Pitch(float angle) => new(angle, 0, 0);
    static Vector3 Yaw(float angle) => new(0, angle, 0);
    static Vector3 Roll(float angle) => new(0, 0, angle);
    /// <summary>
    /// Uses the part's first yaw as an offset for its roll, so parts that differ in yaw also differ
    /// in roll: angle 30 and first yaw 90 give a roll of 120, while the yaw itself becomes 0.
    /// </summary>
    static Vector3 RollFromYaw(float angle, Vector3 first) => new(0, 0, angle + first.Y);
    /// <summary>
    /// Adds to the first yaw, so parts keep their different headings: 30 on top of 90 gives 120.
    /// </summary>
    static Vector3 YawFromYaw(float angle, Vector3 first) => new(0, angle + first.Y, 0);

    /// <summary>
    /// Lower case by fixed rules, whatever language the device is set to: WildeMaus becomes
    /// island/rides/wildemaus.
    /// </summary>
    static string Path(string ride) => "island/rides/" + ride.ToLowerInvariant();
    /// <summary>
    /// Takes the content of the current run, so it can be called only while there is one; the
    /// functions in All put the call off until then.
    /// </summary>
    static ModelFile Model(string ride) => Run.Current.Content.Get<ModelFile>(Path(ride));

    /// <summary>
    /// The name must lead to two models, the ride and its coarse twin ending in _far. The size
    /// scales the ride from its root, so the distances its parts travel shrink with it.
    /// </summary>
    static SceneObject Make(string name, string sound, RideMachine machine, float size = 1)
    {
        var ride = ModelTree.Read(Path(name));
        (ride.Name, ride.Scale) = ("Ride" + name, new(size));
        // A new array for each ride, because LightAnimator replaces its first element while the
        // ride runs, and that must not reach the model's own list. The model needs at least one
        // material, for the lamp pictures are made from the first.
        Material[] materials = [.. Model(name).Materials];
        // Read only to lend its meshes; this tree is not put below the ride.
        var coarse = ModelTree.Read(Path(name) + "_far");
        // Parts are paired by order alone, inactive ones included, and Zip stops at the shorter
        // list. A part missing in the middle of the coarse model would give all later ones a wrong
        // distant mesh, and those left over at the end would not get the shared materials.
        foreach (var (look, rough) in ride.AllBelow<MeshVisual>(alsoInactive: true).Zip(coarse.AllBelow<MeshVisual>(alsoInactive: true)))
            (look.Materials, look.Far, look.FarFrom, look.CastsShadow) = (materials, rough.Mesh, Landscape.FarFrom, look.Object.Name != Roof);
        // Belongs on the root, because the motions search for their paths from the object that
        // holds the machine.
        ride.Components.Add(machine);
        // Must get the same array as the parts: in a copy the pictures would change without being
        // seen.
        ride.Components.Add(new LightAnimator(materials, [.. Enumerable.Range(1, LampPictures).Select(Lamps)]) { Speed = 5 });
        ride.Components.Add(new AudioSource("effects/" + sound) { Loop = true });
        ride.Components.Add(new NearbySound());
        return ride;
    }

    static Texture Lamps(int number) => Run.Current.Content.Get<Texture>("island/lamps" + number);
}
