/*
 * Shows a hurt face for a second after a hit: HitVictim starts the count, the moves and the sound,
 * and Update counts down until Pull(null) brings the normal face back.
 */
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>The clown before the wheel. Custard makes him pull a face.</summary>
public sealed class DWGVictim(SceneObject normalFace, params HurtFace[] hurtFaces) : Component
{
    const float HurtTime = 1; // seconds
    const int MostTilt = 10; // degrees

    SceneObject? pulled;
    float hurtTimeCount;

    public required SceneObject OuchEffect { get; init; }

    public void HitVictim(DWGDart dart)
    {
        // Set anew, not added to: a second hit after 0.4 seconds gives a full second from then.
        hurtTimeCount = HurtTime;
        OuchEffect.Copy(dart.Object.WorldPosition with { Z = OuchEffect.Position.Z }).Turn = new(0, 0, Random.Next(-MostTilt, MostTilt));
        var (face, sound) = Random.Pick(hurtFaces);
        Pull(face);
        Run.Sound.PlayOnce(sound);
        Get<ClipPlayer>().Play(ClownMoves.Hit);
        Get<ClipPlayer>().Queue(ClownMoves.Idle, fade: 0.2f, loops: true);
    }

    protected override void Update()
    {
        if (hurtTimeCount > 0) hurtTimeCount -= Time.Delta;
        if (hurtTimeCount <= 0 && pulled != null) Pull(null);
    }

    /// <param name="face">None: his own.</param>
    void Pull(SceneObject? face)
    {
        // Off before on: when the same face is picked twice running, the other order would leave
        // it hidden.
        if (pulled != null) pulled.Active = false;
        pulled = face;
        normalFace.Active = face == null;
        if (face != null) face.Active = true;
    }
}
