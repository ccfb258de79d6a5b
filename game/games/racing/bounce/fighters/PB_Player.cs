/*
 * Controls the baby from two buttons and settles its meetings with enemies. A press or a bounce
 * sets the body's velocity directly, gravity brings it back, and Touch ends the flight on the
 * ground. Entering an enemy's trigger leads to Meet, which compares the enemy's type with
 * _jumping, _diving and _canSwing and so chooses between a kill, a bounce, a lost helmet and
 * Death. The controller calls Release when a game starts and Alive when the title returns; End
 * tells it that the game is over.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>The baby with its pillow. It runs on the spot, and the enemies come to it.</summary>
public sealed class PB_Player(SceneObject _sprite, Animator _anim) : OnePerScene<PB_Player>
{
    const int JumpSpeed = 10, DiveBounce = 15, SlashHop = 5;
    const float DivePart = 0.75f; // of the jump's speed, downwards
    const float DiveHeight = -0.25f; // lower than this it is too late to dive
    const float SlashTime = 0.165f, StunTime = 0.5f; // seconds
    const float HitShake = 0.25f, HurtShake = 0.5f;
    const int FeathersInHit = 10, SpareHits = 3;

    static readonly Vector3 inFront = new(0.1f, 0.25f, 0);
    static readonly Vector3 aboveFloor = Vector3.UnitY; // a cloud's middle, from the feet

    /// <summary>
    /// _jumping stays set through a dive. _canSwing is false from a swing until the next jump, dive
    /// or landing, so Meet takes false to mean a slash. It also begins as false, which lets Touch
    /// notice the very first landing.
    /// </summary>
    bool _jumping, _diving, _stunned, _alive = true, _canSwing;
    float _stunTimer;
    bool notingamemode = true;

    /// <summary>Hits taken so far.</summary>
    public int tryagain { get; private set; }

    public required Particles _crashFX, _landFX, _jumpFX, _hitFX, _helmFX, _deathFX, _featherFX;
    public required Clip _jumpSound, _bounceSound, _bounceHardSound, _diveSound, _crashSound, _landSound, _helmSound, _swingSound, _deathSound;
    public required SceneObject live1, live2, live3;

    Body Rb => Get<Body>();

    protected override void Start()
    {
        var speed = PB_GameController._gameSpeed;
        // With _gameSpeed at 1.5, the factor of 2 from Hero becomes 3 and the mass is halved. The
        // speed has to stay below 2, or no mass would be left.
        Rb.GravityFactor *= speed;
        Rb.Mass *= 2 - speed;
    }

    protected override void Update()
    {
        if (!_alive || PB_GameController.Instance._mode != "Game")
        {
            notingamemode = true;
            return;
        }
        if (_stunTimer > 0) _stunTimer -= Time.Delta;
        else if (_stunned)
        {
            _stunned = false;
            _anim.Enter("Run", fade: 0.1f);
        }
        // Passed once in a game, in its first frame: the lives are shown again, and the baby runs,
        // or jumps if a button came before this Update.
        if (!notingamemode) return;
        live1.Active = live2.Active = live3.Active = true;
        notingamemode = false;
        _anim.Enter(_jumping ? "Jump" : "Run", fade: 0.1f);
    }

    public void Button1()
    {
        if (PB_GameController.Instance._mode != "Game") return;
        // A press ends the daze early; without this, Jump would return at once.
        _stunned = false;
        Jump(JumpSpeed, bounce: 0, dive: 1);
    }

    public void Button2()
    {
        if (!_canSwing || PB_GameController.Instance._mode != "Game") return;
        _stunned = false;
        Slash();
    }

    /// <summary>Up, or down again when it is in the air and <paramref name="dive"/> is 1.</summary>
    /// <param name="bounce">1: something threw it up, so that nothing else is heard or seen.</param>
    public void Jump(float amount, int bounce, int dive)
    {
        if (_stunned || !_alive) return;
        // The button passes 1, so a second press in the air goes down. A caller that wants to go
        // up from the air clears _jumping first or passes 0.
        if (_jumping && dive == 1)
        {
            Dive(amount);
            return;
        }
        if (bounce != 1)
        {
            Play(_jumpSound, 0.5f, 1, 1.25f);
            Show(_jumpFX, Object.Position);
        }
        // After a swing _canSwing is still false here, which lets the slash movement play on.
        if (_canSwing) _anim.Enter("Jump", fade: 0.05f);
        Rb.Velocity = new(0, amount, 0);
        _jumping = _canSwing = true;
    }

    public void Slash()
    {
        Rb.Velocity = new(0, SlashHop, 0);
        _canSwing = false;
        _anim.Enter("Slash");
        Play(_swingSound, 0.75f, 0.75f, 1);
        StopTimer(nameof(SlashToJumpAnim));
        SetTimer(nameof(SlashToJumpAnim), SlashTime);
    }

    public void SlashToJumpAnim() => _anim.Enter("Jump", fade: 0.1f);

    /// <summary>From now on it falls and can be met.</summary>
    public void Release()
    {
        Get<BoxCollider>().Enabled = true;
        Rb.Motion = Motion.Dynamic;
        Rb.Asleep = false;
    }

    /// <summary>Back on its feet for another game.</summary>
    public void Alive()
    {
        (_alive, _jumping, _diving) = (true, false, false);
        _sprite.Active = true;
        _anim.Enter("Idle");
    }

    /// <summary>Lands even when it is dazed, or it could never jump again.</summary>
    protected override void ContactBegan(Contact contact) => Touch(contact);

    /// <summary>
    /// A baby that already stands on the ground when the mode becomes "Game" begins no new contact;
    /// this one lets it land.
    /// </summary>
    protected override void ContactStayed(Contact contact) => Touch(contact);

    protected override void TriggerEntered(Collider other)
    {
        if (other.Object.Find<PB_Enemy>() is { } enemy && CanFight) Meet(enemy);
    }

    /// <summary>
    /// While the baby is dazed, a pillow can pass it without hurting it or being beaten.
    /// </summary>
    bool CanFight => PB_GameController.Instance._mode == "Game" && !_stunned && _alive;

    void Touch(Contact contact)
    {
        // Falling or resting counts and rising does not, or the ground still touched at take-off
        // would end the jump at once. The test of _canSwing takes in the hop of a swing from the
        // ground, where _jumping is false.
        var hasLanded = contact.Object.Tag == "Ground" && Rb.Velocity.Y < 0.1f && (_jumping || _diving || !_canSwing);
        if (!hasLanded || !_alive || PB_GameController.Instance._mode != "Game") return;
        (_canSwing, _jumping, _diving) = (true, false, false);
        if (_stunned) return;
        StopTimer(nameof(SlashToJumpAnim));
        _anim.Enter("Run", fade: 0.06f);
        Play(_landSound, 0.1f, 0.5f, 0.75f);
        Show(_landFX, Object.Position);
    }

    void Meet(PB_Enemy enemy)
    {
        // The order matters: a jumping baby beats a Regular by the first case, even while it
        // swings. A Flapping needs a swing or a dive, a Helmet must be met from a jump, and a
        // Spiked falls through to Death whatever the baby does.
        switch (enemy._type)
        {
            case PB_Enemy.Regular when _jumping:
                // Cleared so that the Jump in Kill goes up instead of turning into a dive.
                _jumping = false;
                Kill(_diving ? "Dive" : "Jump", enemy);
                Begin(EndDive());
                break;
            case PB_Enemy.Regular or PB_Enemy.Flapping when !_canSwing:
                KillAndHop("Slash", enemy);
                break;
            case PB_Enemy.Flapping when _diving:
                KillAndHop("Dive", enemy);
                break;
            case PB_Enemy.Helmet when _jumping:
                _jumping = false;
                if (_diving) TakeHelmet(enemy);
                else
                {
                    Jump(JumpSpeed, bounce: 1, dive: 1);
                    Play(_helmSound, 0.5f, 0.75f, 1);
                }
                _diving = false;
                break;
            default:
                Death();
                break;
        }
    }

    void KillAndHop(string kind, PB_Enemy enemy)
    {
        Kill(kind, enemy);
        // Passing 0 for dive sends it up although _jumping may still be set. After a dive into a
        // Flapping it therefore leaves at 5, not at the 15 that Kill asks for.
        Jump(SlashHop, bounce: 1, dive: 0);
        _canSwing = true;
    }

    public void Kill(string kind, PB_Enemy enemy)
    {
        var at = enemy.Object.Position;
        if (kind == "Jump") Jump(JumpSpeed, bounce: 1, dive: 1);
        if (kind == "Dive")
        {
            PB_Camera.Instance.Shake(HitShake);
            Jump(DiveBounce, bounce: 1, dive: 1);
            Play(_bounceHardSound, 0.5f, 0.75f, 1);
            Show(_hitFX, at + inFront);
        }
        else Play(_bounceSound, 0.5f, 1, 1.25f);
        enemy.Damage(kind);
        Feathers(at);
    }

    /// <summary>Some fly up where a pillow was hit or is gone.</summary>
    public void Feathers(Vector3 at)
    {
        _featherFX.Object.Position = at;
        _featherFX.Emit(FeathersInHit);
    }

    /// <summary>It was hit. That ends the game only when no hit is left to spare.</summary>
    public void Death()
    {
        // Three hits are spared and the fourth ends the game. The first two each put out a life;
        // the third leaves live3 on, and End puts it out.
        if (tryagain >= SpareHits)
        {
            End();
            return;
        }
        (_stunned, _stunTimer) = (true, StunTime);
        StopTimer(nameof(SlashToJumpAnim));
        _anim.Enter("Stunned");
        PB_Camera.Instance.Shake(HurtShake);
        Play(_crashSound, 0.5f, 0.75f, 1);
        Show(_crashFX, Object.Position);
        tryagain++;
        if (tryagain == 1) live1.Active = false;
        if (tryagain == 2) live2.Active = false;
    }

    void End()
    {
        live3.Active = false;
        tryagain = 0;
        if (!_alive) return;
        _alive = false;
        _deathFX.Object.Position = Object.Position + aboveFloor;
        _deathFX.Emit(1);
        _sprite.Active = false;
        Play(_deathSound, 0.5f, 0.75f, 1);
        PB_GameController.Instance.SetMode("GameOver");
    }

    void Dive(float amount)
    {
        if (_diving || Object.Position.Y <= DiveHeight) return;
        _anim.Enter("Dive", fade: 0.05f);
        // A press during a jump gives 0.75 * 10 = 7.5 downwards.
        Rb.Velocity = new(0, -DivePart * amount, 0);
        _diving = _canSwing = true;
        Play(_diveSound, 0.75f, 1.25f, 1.5f);
    }

    /// <summary>A helmet flies off; the enemy stands dazed and can be beaten now.</summary>
    void TakeHelmet(PB_Enemy enemy)
    {
        var at = enemy.Object.Position;
        _helmFX.Object.Position = at;
        _helmFX.Emit(1);
        Show(_hitFX, at + inFront);
        enemy.LoseHelmet();
        Jump(JumpSpeed, bounce: 1, dive: 1);
        PB_Camera.Instance.Shake(HitShake);
        Play(_helmSound, 0.5f, 1.25f, 1.5f);
    }

    /// <summary>
    /// _diving outlasts the hit by a moment, so a second pillow touched by the same dive can still
    /// be beaten as "Dive".
    /// </summary>
    IEnumerator<Wait> EndDive()
    {
        yield return Wait.Seconds(0.01f);
        _diving = false;
    }

    static void Show(Particles effect, Vector3 at)
    {
        effect.Object.Position = at;
        effect.Play();
    }

    /// <summary>
    /// A random value between the two bounds keeps repeated sounds from being all alike.
    /// </summary>
    static void Play(Clip clip, float volume, float lowest, float highest) =>
        SoundController.Instance.Play(clip, volume, float.Lerp(lowest, highest, Random.NextSingle()));
}
