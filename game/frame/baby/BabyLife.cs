using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>
/// What never stops, whatever the baby does: it blinks, shifts its weight, looks at the finger or around the room, and wobbles
/// like soft vinyl when it is touched.
/// </summary>
public sealed class BabyLife : Component
{
    const float BlinkSeconds = 0.16f, TwiceInRow = 0.2f, LidSpeed = 12;
    const int LooksAround = 1; // a way of standing
    const float HeadPart = 0.45f; // of a look; the eyes do the rest
    const float LookSpeed = 9, BusyAttention = 0.25f;
    const float FingerSeconds = 2.5f; // the look stays where a finger was
    const float WobbleSpeed = 24, WobbleDamping = 7, MostWobble = 0.16f;

    static readonly Vector2 widest = new(26, 20); // degrees to the side and up

    Model model = null!;
    Animator animator = null!;
    int blink, happy, head, leftEye, rightEye;
    float nextBlink, blinkAt = -1, ownLids = 1, nextRest, rest, restGoal, nextGlance, attention = 1;
    float wobble, wobbleSpeed, lastFinger = -100;
    Vector2 look, glance, finger;
    Vector3 size;

    protected override void Wake()
    {
        (model, animator, size) = (Get<Model>(), Get<Animator>(), Object.Scale);
        (blink, happy) = (model.File.Shape("Blink"), model.File.Shape("HappyEyes"));
        (head, leftEye, rightEye) = (model.File.Node("Head"), model.File.Node("Eye_L"), model.File.Node("Eye_R"));
        nextBlink = Time.Now + 1;
    }

    /// <summary>The camera that draws it, where that is not the main one.</summary>
    public Camera? SeenBy { get; set; }

    bool Watches => Time.Now - lastFinger < FingerSeconds;

    /// <summary>Squashes the baby; it springs back. 1 is a hearty poke, below 0 it stretches first.</summary>
    public void Wobble(float strength = 1)
    {
        // Seen at once, also when the finger drums.
        wobble = Math.Clamp(wobble + 0.05f * strength, -MostWobble, MostWobble);
        wobbleSpeed += 1.6f * strength;
        Squash();
    }

    protected override void Update()
    {
        Spring();
        Shift();
        FindLook();
    }

    protected override void LateUpdate()
    {
        if (head < 0 || Time.Delta == 0) return; // while time stands still, the pose is not made anew and holds the last turn
        var pose = model.Pose;
        Blink(pose);
        var resting = animator.State is GuestBaby.Idle || animator.IsSet("IsListen") || animator.IsSet("IsRudozev");
        attention += ((resting ? 1 : BusyAttention) - attention) * Math.Min(1, 5 * Time.Delta);
        Turn(pose, head, look * HeadPart * attention);
        Turn(pose, leftEye, look * (1 - HeadPart) * attention);
        Turn(pose, rightEye, look * (1 - HeadPart) * attention);
    }

    void Spring()
    {
        if (wobble == 0 && wobbleSpeed == 0) return;
        wobbleSpeed -= (WobbleSpeed * WobbleSpeed * wobble + 2 * WobbleDamping * wobbleSpeed) * Time.Delta;
        wobble = Math.Clamp(wobble + wobbleSpeed * Time.Delta, -MostWobble, MostWobble);
        if (MathF.Abs(wobble) < 1e-3f && MathF.Abs(wobbleSpeed) < 1e-2f) wobble = wobbleSpeed = 0;
        Squash();
    }

    void Squash() => Object.Scale = size * new Vector3(1 + wobble * 0.6f, 1 - wobble, 1 + wobble * 0.6f);

    /// <summary>From one way of standing to another.</summary>
    void Shift()
    {
        if (Time.Now > nextRest) (restGoal, nextRest) = (Random.Next(4), Time.Now + 5 + 5 * Random.NextSingle());
        var goal = Watches && restGoal == LooksAround ? 0 : restGoal;
        rest += Math.Clamp(goal - rest, -Time.Delta, Time.Delta);
        animator.Set("rest", rest);
    }

    void FindLook()
    {
        if (Run.Input.Holding || Run.Input.Hovers) (finger, lastFinger) = Moved(Run.Input.MousePosition);
        var goal = glance;
        if (Watches && (SeenBy ?? Camera.Main) is { } camera)
        {
            var face = camera.WorldToScreen(Object.WorldPosition + new Vector3(0, 1.7f, 0));
            var away = (finger - new Vector2(face.X, face.Y)) / Run.Screen.Height;
            goal = Vector2.Clamp(away * new Vector2(95, 60), -widest, widest);
        }
        else if (Time.Now > nextGlance)
        {
            // Mostly at the child.
            glance = Random.NextSingle() < 0.6f ? Vector2.Zero : new((Random.NextSingle() * 2 - 1) * 16, (Random.NextSingle() * 2 - 1) * 10);
            nextGlance = Time.Now + 0.8f + 2.2f * Random.NextSingle();
        }
        look += (goal - look) * Math.Min(1, LookSpeed * Time.Delta);
    }

    /// <summary>A mouse that lies still is not interesting for long.</summary>
    (Vector2, float) Moved(Vector2 now) => (now, Run.Input.Holding || now != finger ? Time.Now : lastFinger);

    void Blink(Pose pose)
    {
        if (blink < 0) return;
        if (Time.Now > nextBlink)
        {
            blinkAt = nextBlink;
            nextBlink = Time.Now + (Random.NextSingle() < TwiceInRow ? 0.3f : 2 + 3 * Random.NextSingle());
        }
        var part = (Time.Now - blinkAt) / BlinkSeconds;
        // Quickly past the half: lids that hang look grumpy.
        var shut = part is > 0 and < 1 ? Math.Min(1, 2 * MathF.Sin(part * MathF.PI)) : 0;
        // What it performs moves the lids as well; in all else they are free. Happy eyes are closed already.
        ownLids += ((GuestBaby.GoesOn(animator.NextState ?? animator.State) ? 1 : 0) - ownLids) * Math.Min(1, LidSpeed * Time.Delta);
        pose.Shapes[blink] = pose.Shapes[blink] * (1 - ownLids) + shut * (1 - pose.Shapes[happy]) * ownLids;
    }

    static void Turn(Pose pose, int node, Vector2 degrees)
    {
        const float radians = MathF.PI / 180;
        pose.Rotations[node] = Quaternion.CreateFromYawPitchRoll(-degrees.X * radians, degrees.Y * radians, 0) * pose.Rotations[node];
    }
}
