/*
 * Builds the tree for doors and scene switcher: the ScreenLOader sits on the root, and an inactive
 * canvas below holds leaves, face and loading bar. Make creates the parts first and hands them to
 * the ScreenLOader afterwards. When a movement ends, DoorLeaves calls the AnimationEvent beside
 * it, which reports to that ScreenLOader through SL.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Frame;

/// <summary>The object that carries doors and scene switcher through the whole run.</summary>
public static class LoaderObject
{
    const int InFrontOfAll = 10_000;

    /// <param name="loadsAtStart">Opens the stored scene when it first appears.</param>
    public static SceneObject Make(bool loadsAtStart = true)
    {
        var doors = new ScreenLOader { LoadsAtStart = loadsAtStart };
        var bar = new Image { Filled = 0 };
        SceneObject left, right, face, loading;
        // Each leaf fills half the canvas, so the shift of half its width that DoorLeaves gives at
        // gap 1 clears the screen.
        SceneObject leaves = new("Door")
        {
            Components = { new AnimationEvent { SL = doors } },
            Children =
            {
                (left = new("Left") { Components = { Place.Between(0, 0, 0.5f, 1), new Box(0xF2548B) { Radius = 0, StopsTouches = true } } }),
                (right = new("Right") { Components = { Place.Between(0.5f, 0, 1, 1), new Box(0x2F80ED) { Radius = 0, StopsTouches = true } } }),
            },
        };
        // Added afterwards because left and right are only assigned while the initializer above
        // runs; it belongs on this object, where it looks up the AnimationEvent.
        leaves.Components.Add(new DoorLeaves { Left = left, Right = right });
        SceneObject shown = new("Doors")
        {
            Active = false,
            Components = { new Canvas { Depth = InFrontOfAll } },
            Children =
            {
                leaves,
                (face = new("Face")),
                (loading = new("Loading") { Children = { new("Bar") { Components = { new Place(Anchor.Bottom, 600, 60, 0, -200), bar } } } }),
            },
        };
        (doors.Door, doors.BabyFace, doors.Aniam, doors.LoadingRoot, doors.LoadingBar) = (leaves, face, shown, loading, bar);
        return new("Loader") { Components = { doors, new ZelvoraLoadLevel() }, Children = { shown } };
    }
}
