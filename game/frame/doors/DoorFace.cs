/*
 * Gives both halves of the face the same picture and scale in each frame, so that they match where
 * the leaves meet. DoorClose resets the state, Animate then notices the first frame in which
 * Leaves have met, and from there two clocks in real time drive the squash and Expression. After
 * DoorOpen the laugh replaces every other picture until the next DoorClose.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>
/// The baby on the doors: it winces at the thump, laughs, and then watches the car.
/// One half of it sits on each leaf.
/// </summary>
public sealed class DoorFace : Component
{
    const float WinceTime = 0.14f, LaughTime = 0.7f; // seconds
    const float BlinkTime = 0.18f, LidTime = 0.05f;
    const float Squash = 0.09f, SquashSpeed = 22, SquashFade = 7;

    readonly Texture calm = Face("calm"), half = Face("half"), blink = Face("blink"), laugh = Face("laugh");
    readonly Texture[] watching = [Face("left"), Face("down"), Face("right")];

    public Image LeftHalf = null!, RightHalf = null!;
    public required DoorLeaves Leaves;
    public required LoadingCar Car;

    float sinceBump, sinceBlink; // seconds; below 0: not yet
    bool hasMet, opens;

    public void DoorClose()
    {
        (opens, hasMet) = (false, false);
        foreach (var face in (ReadOnlySpan<Texture>)[half, blink, laugh, .. watching]) face.Foresee();
    }

    public void DoorOpen() => opens = true;

    protected override void Foresee() => calm.Foresee();

    protected override void Animate()
    {
        if (Leaves.HaveMet && !hasMet)
        {
            hasMet = true;
            sinceBump = 0;
            // Negative time is a wait: the first blink comes 1.5 seconds after the bump, when the
            // laugh is over.
            sinceBlink = -1.5f;
        }
        sinceBump += Time.RealDelta;
        sinceBlink += Time.RealDelta;

        LeftHalf.Picture = RightHalf.Picture = opens ? laugh : hasMet ? Expression() : calm;
        // A fading swing around 1: right at the bump the height is about 1 - 0.09 = 0.91 and the
        // width 2 - 0.91 = 1.09.
        var size = hasMet ? 1 - Squash * MathF.Exp(-SquashFade * sinceBump) * MathF.Cos(SquashSpeed * sinceBump) : 1;
        LeftHalf.Object.Scale = RightHalf.Object.Scale = new Vector3(2 - size, size, 1);
    }

    Texture Expression()
    {
        if (sinceBump < WinceTime) return blink;
        if (sinceBump < LaughTime) return laugh;
        // A finished blink sets the next wait, 1.2 to 2.5 seconds.
        if (sinceBlink > BlinkTime) sinceBlink = -Random.Next(12, 26) / 10f;
        if (sinceBlink > 0) return sinceBlink < LidTime || sinceBlink > BlinkTime - LidTime ? half : blink;
        // Place 0.5 gives index 1, down; Place 1 would give 3 and is held at 2.
        return watching[Math.Min(2, (int)(Car.Place * 3))];
    }

    static Texture Face(string mood) => Run.Content.Get<Texture>("doors/" + mood);
}
