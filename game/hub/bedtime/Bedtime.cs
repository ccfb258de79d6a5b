/*
 * Builds the bedtime scene, whose course is set by animation events. Objects gathers room, light,
 * furniture and baby, and the baby's state machine plays the yawn, then the sleep clip. The first
 * event of the sleep clip calls CloseDoor on TemAnimationEvent, which switches the night object
 * on; the last one calls ReturnToMainMenu, as the home button does. While it is on, Night dims the
 * room's picture and the light, and NightLights follows its Depth.
 */
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>A special sequence in the nursery: the baby says good night and sleeps under the stars; with the morning the main page is back.</summary>
public sealed class Bedtime : Scene
{
    public const string Name = "Bedtime";

    const float AtEnd = float.MaxValue;
    const string Says = nameof(BehavioursHelper.ReproduceSound);

    /// <summary>Those that the baby does not bring: nothing may wait for the disk.</summary>
    static readonly string[] sounds = ["voice/good_night", "effects/magic"];

    static readonly MotionClip yawn = new("action_4") { Events = { { 0.7f, Says, "voice/yawn_1" } } };

    /// <summary>
    /// Night counts its 9.2 seconds on a clock of its own from the CloseDoor event, so moving the
    /// later events here does not move dusk or dawn.
    /// </summary>
    static readonly MotionClip sleep = new("sleep")
    {
        Events =
        {
            { 0.1f, nameof(TemAnimationEvent.CloseDoor) }, { 0.7f, Says, "voice/good_night" }, { 3.6f, Says, "voice/snore" },
            { 5.7f, Says, "voice/snore" }, { 8.1f, nameof(BehavioursHelper.PlayEffect), "effects/magic" }, { 8.8f, Says, "voice/yay_1" },
            { AtEnd, nameof(BehavioursHelper.ReturnToMainMenu) },
        },
    };

    static readonly StateMachine moves = new()
    {
        States = { new("Yawn", yawn) { Loops = false }, new("Sleep", sleep) { Loops = false } },
        Transitions = { new("Yawn", "Sleep") },
    };

    public override IEnumerable<SceneObject> Objects()
    {
        foreach (var sound in sounds) Run.Current.Content.Get<Clip>(sound);
        var room = PaintedRoom.Backdrop("backgrounds/bedroom", out var painting);
        var (light, baby) = (new SceneLight(), Baby.Make(moves));
        var (furniture, camera) = (ModelTree.Read("bedtime"), new CameraWork(painting, MainPage.Nursery));
        // Takes the same light that goes into the scene below; dimming another instance would
        // change nothing there.
        var night = new Night { Room = painting.Get<Image>(), Light = light };
        var nightfall = Night.Make(night);
        // Sits on the furniture and not on the night object, so it also updates by day, when Depth
        // is 0, and keeps window, moon and lamp hidden.
        furniture.Components.Add(new NightLights(furniture, night));
        furniture.Child("Bed").Components.Add(new Bed(baby, night, camera));
        var shape = new PageShape();
        var helper = baby.Get<BehavioursHelper>();
        helper.specialStage = Name;
        var touch = new BabyTouch { Sleeps = true };
        baby.Components.Add(new TemAnimationEvent { g = nightfall });
        baby.Components.Add(touch);
        return
        [
            room,
            PaintedRoom.Camera(new AudioSource(), camera),
            PaintedRoom.Ground(),
            new("Light") { Components = { light } },
            furniture,
            baby,
            nightfall,
            TouchSparks.Make(new() { Baby = touch }),
            new("Buttons")
            {
                Components = { shape, shape.Canvas(), new FadesIn() },
                Children = { PageButton.Make("Home", "home", 0.5f, 0.925f, helper.ReturnToMainMenu).InWide(-525, 0.905f, 170) },
            },
        ];
    }
}
