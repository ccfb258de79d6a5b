using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>
/// Follows the player from behind: sideways and forwards without delay, so that the street slides past; only the height is eased.
/// </summary>
public sealed class SmoothFollow2 : Component
{
    const float FartherInFlight = 5;
    const float damping = 5, rotationDamping = 10; // parts of the way that height and view go in a second
    const float SeesTunnel = 100, LeavesTunnel = 10;
    const float GlideAfter = 1, GlideRate = 6;

    /// <summary>The one through which the run is seen.</summary>
    public static SmoothFollow2? Instance => Scenes.All<SmoothFollow2>().Find(static follower => follower.Get<Camera>().Enabled);

    public required SceneObject target;
    public float distance = 3, height = 3;

    /// <summary>How much lower it flies towards a tunnel.</summary>
    public float HeightDeduction = 5;

    /// <summary>The workbench shows the player from the front, too, and a view that turns at once.</summary>
    public bool smoothRotation = true, followBehind = true;

    public Vector3 rotationOffSet;

    public required Walker Ch;
    public required MyCharacter Mc;

    /// <summary>The camera of the other view.</summary>
    public SceneObject? otherCamera;

    /// <summary>Lowered for a tunnel.</summary>
    public bool FCheck;

    public bool stopAllMOvement;

    /// <summary>Leaves the player and glides to a point.</summary>
    public void MoveToCat(Vector3 pos)
    {
        stopAllMOvement = true;
        Begin(MoveTO(pos));
    }

    public IEnumerator<Wait> MoveTO(Vector3 pos)
    {
        yield return Wait.Seconds(GlideAfter);
        while (true)
        {
            Object.WorldPosition = Vector3.Lerp(Object.WorldPosition, pos, MathF.Min(1, Time.Delta * GlideRate));
            yield return Wait.Frame;
        }
    }

    protected override void Start()
    {
        var ownEyes = Run.Prefs.GetInt(StartFlags.IsFirstPersonView) != 0;
        if (Object.Name == "Main Camera" && otherCamera != null) otherCamera.Active = true;
        if (Object.Name == "Camera FPS" && !ownEyes) Get<Camera>().Enabled = false;
        // Nothing is seen of the view from behind then.
        if (Object.Name == "Main Camera" && ownEyes) Get<Camera>().Enabled = false;
        Object.WorldPosition = Wanted(height, distance);
        Object.LookAt(target.WorldPosition + rotationOffSet, target.Up);
    }

    protected override void LateUpdate()
    {
        if (stopAllMOvement) return;
        var isJumping = !Ch.IsGrounded && !isFlying;
        var above = 0f;
        if (!isJumping) above = CheckForCollistion() ? height - HeightDeduction : height;
        var wanted = Wanted(above, isFlying ? distance + FartherInFlight : distance);
        var own = Object.WorldPosition.Y;
        if (!isJumping) own += (wanted.Y - own) * Time.Delta * damping;
        Object.WorldPosition = wanted with { Y = own };

        var look = SceneObject.Looking(target.WorldPosition + rotationOffSet - Object.WorldPosition, target.Up);
        if (smoothRotation) Object.WorldRotation = Quaternion.Slerp(Object.WorldRotation, look, Time.Delta * rotationDamping);
        else Object.Turn = Object.Turn with { Y = TurnOf(look).Y };
    }

    /// <summary>Whether a tunnel comes that the flying player would miss.</summary>
    public bool CheckForCollistion()
    {
        if (!isFlying) return FCheck = false;
        if (!Run.Physics.Raycast(Object.WorldPosition, Vector3.UnitZ, out var hit, SeesTunnel, Layers.TunnelBit)) return FCheck;
        if (hit.Object.Tag == Tags.Tunnel) FCheck = true;
        var isLow = FCheck;
        if (hit.Object.Tag == Tags.TunnelExt && hit.Distance <= LeavesTunnel) FCheck = false; // from the next update on
        return isLow;
    }

    bool isFlying => Mc.Riding.IsFlying;

    Vector3 Wanted(float above, float away) => target.PointToWorld(new(0, above, followBehind ? -away : away));

    static Vector3 TurnOf(Quaternion rotation) => new SceneObject { Rotation = rotation }.Turn;
}
