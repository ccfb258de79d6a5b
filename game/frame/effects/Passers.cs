using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Boats, clouds, gulls and a balloon that go round a land for ever.</summary>
/// <param name="land">Has one of each; they leave it.</param>
public sealed class Passers(SceneObject land) : SceneObject("Passers")
{
    static readonly MotionClip rocking = Circling.Waving("rocking", 0.25f, 3.2f);
    static readonly MotionClip gliding = Circling.Waving("gliding", 1.2f, 5), hovering = Circling.Waving("hovering", 1.6f, 9);

    /// <param name="at">Its place as seen from the middle, before the turn by an angle.</param>
    /// <param name="speed">Degrees a second.</param>
    public void AddBoat(int number, Vector3 at, float angle, float speed) => Add(land.Child("Boat " + number), at, angle, speed, rocking);

    public void AddCloud(Vector3 at, float angle, float speed, float size) => Add(Copy("Cloud"), at, angle, speed).Scale = new(size);

    public void AddGull(Vector3 at, float angle, float speed) => Add(Copy("Gull"), at, angle, speed, gliding).Turn = new(0, -90, -14);

    public void AddBalloon(Vector3 at, float angle, float speed, float size = 1) =>
        Add(land.Child("Air balloon"), at, angle, speed, hovering).Scale = new(size);

    SceneObject Copy(string name)
    {
        var single = land.Child(name);
        single.Active = false;
        var look = single.Get<MeshVisual>();
        return new(name) { Components = { new MeshVisual(look.Mesh!, look.Materials) { CastsShadow = false } } };
    }

    SceneObject Add(SceneObject item, Vector3 at, float angle, float speed, MotionClip? moves = null)
    {
        item.Position = at;
        SceneObject carrier = new("Moves") { Children = { item } };
        if (moves != null) carrier.Components.Add(new ClipPlayer(moves) { Loops = true });
        Children.Add(new("Round") { Turn = new(0, angle, 0), Components = { new Circling(speed) }, Children = { carrier } });
        return item;
    }
}
