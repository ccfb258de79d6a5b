/*
 * Checks each frame how far the player is, and once they are closer than Distance it decides a
 * single time whether to act. Acting plays the animations, sound and particles and shows the
 * hidden objects. SwitchedOn makes it ready again, so it can act once per use.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A thing that springs to life as the player comes near.</summary>
public sealed class ActivateManhole : Component
{
    public float Distance = 5;
    public List<SceneObject> EnableObjects = [];

    /// <summary>Only every second time.</summary>
    public bool isRandomize;

    public clsAudio Sound = new();
    public ClipPlayer? am;
    public List<Particles> _ps = [];
    public MyCharacter? MC;

    /// <summary>It has decided whether to act.</summary>
    public bool isFinishAction;

    protected override void SwitchedOn()
    {
        MC = MyCharacter.Instance;
        isFinishAction = false;
        foreach (var particles in _ps) particles.Stop();
        if (am != null) am.Stop();
    }

    protected override void Update()
    {
        if (isFinishAction || MC == null || MC.DistanceTo(Object) >= Distance) return;
        // Set before the draw: a lost draw stays lost until the next switching on, instead of
        // being repeated every frame.
        isFinishAction = true;
        if (!isRandomize || Random.Next(2) == 0) Act();
    }

    void Act()
    {
        // Sound goes with an Animator: a thing moved by am alone makes none.
        if (Object.FindBelow<Animator>() is { } moves)
        {
            moves.Trigger("Play");
            AudioManager.PlaySoundFx(Sound);
        }
        foreach (var hidden in EnableObjects) hidden.Active = true;
        foreach (var particles in Object.AllBelow<Particles>()) particles.Play();
        if (am != null) am.Play();
    }
}
