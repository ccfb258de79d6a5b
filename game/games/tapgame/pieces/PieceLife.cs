using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>
/// What makes a toy alive, on the part of it that is seen: it gives way when it lands, blinks and makes faces. One that rolls is
/// heavy below, as toys that cannot fall over are, swings upright, and turns to whom it sees. When the toy leaves the game this part stays
/// for its last moment.
/// </summary>
public sealed class PieceLife(PieceModel look, bool swingsUpright) : Component
{
    const float Softness = 420, Calm = 15;         // of the spring that squashes
    const float LeanSoftness = 70, LeanCalm = 7;   // of the spring that stands it upright
    const float LandingSpeed = 0.9f, SquashPerSpeed = 1.15f, MostSquash = 0.28f;
    const float RollPart = 0.75f; // how much of the ball's turning is seen
    const float ScreamSpeed = 5.5f, ThudSpeed = 3;
    const float HopTime = 0.32f, HopHeight = 0.34f;
    const float Dance = 0.035f, DanceSpeed = 7, ComesForward = 0.35f;
    const float MostTurn = 26, TurnSpeed = 7; // degrees towards whom it sees; part of the rest in a second

    Body? body;
    MeshVisual? shown, face;
    Vector3 speed;
    float squash, squashSpeed, lean, leanSpeed;
    float blinkAt, feelsUntil;
    Mood mood, feeling;
    float hopsAt = -1;
    SceneObject? halo;
    bool shines;
    Vector2 gaze, wantedGaze;

    /// <summary>Of its sparks and points.</summary>
    public Color Color => look.Color;

    /// <summary>It may roll over the rim at any moment.</summary>
    bool LiesTooHigh => body is { Velocity.Y: > -1 } && Object.WorldPosition.Y > Vessel.Rim - Piece.Width;

    public void ChangeDress()
    {
        if (shown != null) shown.Mesh = look.OtherBody.Mesh;
    }

    /// <summary>Turns into another kind.</summary>
    public void Become(PieceModel kind)
    {
        look = kind;
        (shown!.Mesh, shown.Materials) = (look.Body.Mesh, look.Body.Materials);
        (face!.Mesh, face.Materials) = (look.Face(mood), look.Body.Materials);
        Wobble(1);
    }

    /// <summary>Dances in front of the others with a bright rim.</summary>
    public void Shine(bool now)
    {
        if (halo == null || halo.Active == now) return;
        shines = halo.Active = now;
        Object.Position = Object.Position with { Z = now ? -ComesForward : 0 };
        Wobble(1);
    }

    /// <summary>Turns to a place, or to the player.</summary>
    public void LookAt(Vector3? place)
    {
        var way = place is { } there ? there - Object.WorldPosition : default;
        wantedGaze = way == default ? default : MostTurn * Vector2.Normalize(new(way.X, way.Y));
    }

    /// <summary>Makes a face for some seconds.</summary>
    public void Feel(Mood feels, float seconds)
    {
        feeling = feels;
        feelsUntil = Time.Now + seconds;
    }

    /// <summary>Gives it a nudge, as when a neighbour bursts.</summary>
    public void Wobble(float strength) => squashSpeed += strength * 6;

    /// <summary>Laughs and jumps on the spot.</summary>
    public void Hop(float later)
    {
        hopsAt = Time.Now + later;
        Feel(Mood.Laugh, later + 0.7f);
    }

    /// <summary>The piece leaves the game; what is seen of it has its last moment.</summary>
    /// <param name="ring">How many pieces lie between it and the finger.</param>
    public void Leave(Leaving way, int ring)
    {
        Show(way == Leaving.Burst ? Mood.Laugh : Mood.Sad);
        Enabled = false;
        Object.SetParent(null);
        Object.Add(new LastMoment(way, ring, Color));
    }

    protected override void Wake()
    {
        body = Object.Parent?.Find<Body>();
        shown = Object.FindChild("Body")?.Find<MeshVisual>();
        face = Object.FindChild("Face")?.Find<MeshVisual>();
        halo = Object.FindChild("Halo");
        blinkAt = Time.Now + Random.Between(0.5f, 5);
        if (swingsUpright) lean = Random.Between(-70, 70);
    }

    protected override void Update()
    {
        Show(MoodNow());
        if (hopsAt > 0 && Time.Now >= hopsAt) Rise((Time.Now - hopsAt) / HopTime);
        var moves = body is { Asleep: false };
        if (moves) FeelMotion(body!.Velocity);
        if (!moves && !shines && squash == 0 && squashSpeed == 0 && lean == 0 && gaze == wantedGaze) return;
        Spring(ref squash, ref squashSpeed, Softness, Calm);
        var flat = Math.Clamp(squash, -MostSquash, MostSquash);
        if (shines) flat += Dance * MathF.Sin(Time.Now * DanceSpeed + Object.WorldPosition.X);
        Object.Scale = new(1 + flat * 0.7f, 1 - flat, 1 + flat * 0.4f);
        if (!swingsUpright) return;
        Spring(ref lean, ref leanSpeed, LeanSoftness, LeanCalm);
        gaze = Vector2.DistanceSquared(gaze, wantedGaze) < 0.01f ? wantedGaze : Vector2.Lerp(gaze, wantedGaze, Math.Min(1, TurnSpeed * Time.Delta));
        Object.WorldRotation = SceneObject.FromTurn(new(gaze.Y, -gaze.X, lean));
    }

    /// <summary>A hop: 0 at its start, 1 when it lands.</summary>
    void Rise(float part)
    {
        var lands = part >= 1;
        Object.WorldPosition = Object.Parent!.WorldPosition + new Vector3(0, lands ? 0 : HopHeight * 4 * part * (1 - part), Object.Position.Z);
        if (!lands) return;
        hopsAt = -1;
        Wobble(1);
    }

    void FeelMotion(Vector3 now)
    {
        var change = now - speed;
        speed = now;
        if (change.Length() > ThudSpeed) Sparks.Here?.Thud(change.Length());
        if (change.LengthSquared() > LandingSpeed * LandingSpeed)
            squashSpeed += Math.Min(change.Length(), 7) * SquashPerSpeed * (change.Y >= 0 ? 1 : -0.5f);
        lean += body!.Spin.Z * RollPart * Time.Delta;
        if (MathF.Abs(lean) > 180) lean -= 360 * MathF.Sign(lean);
    }

    Mood MoodNow()
    {
        if (Time.Now < feelsUntil) return feeling;
        if (speed.Y < -ScreamSpeed || LiesTooHigh) return Mood.Oh;
        if (Time.Now < blinkAt) return Mood.Smile;
        if (Time.Now > blinkAt + 0.13f) blinkAt = Time.Now + Random.Between(1.6f, 6);
        return Mood.Blink;
    }

    void Show(Mood wanted)
    {
        if (wanted == mood || face == null) return;
        mood = wanted;
        face.Mesh = look.Face(wanted);
    }

    static void Spring(ref float value, ref float speed, float softness, float calm)
    {
        if (value == 0 && speed == 0) return;
        speed += (-value * softness - speed * calm) * Time.Delta;
        value += speed * Time.Delta;
        if (MathF.Abs(value) < 1e-3f && MathF.Abs(speed) < 1e-2f) (value, speed) = (0, 0);
    }
}
