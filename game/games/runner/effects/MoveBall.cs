using System.Numerics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A ball that rolls away to one side when the player bumps into it.</summary>
public sealed class MoveBall : Touchable
{
    const float StartAudioAt = 30; // units away from the player

    /// <summary>Its x becomes -1 or 1.</summary>
    public Vector3 MoveDirection;

    /// <summary>Added to that of the player.</summary>
    public float speed;

    public MyCharacter? MC;
    public clsAudio closerSound = new();

    /// <summary>Shown when it is hit.</summary>
    public SceneObject? Partical;

    public bool isDone;

    protected override void SwitchedOn()
    {
        isDone = false;
        Begin(PutBack());
    }

    protected override void Start()
    {
        Object.WorldRotation = Quaternion.Identity;
        MC = MyCharacter.Instance;
    }

    protected override void Update()
    {
        if (isDone || MC == null || MC.DistanceTo(Object) >= StartAudioAt) return;
        AudioManager.PlaySoundFx(closerSound);
        isDone = true;
    }

    protected override void Touched(SceneObject other)
    {
        if (other.Tag != Tags.Player) return;
        Object.WorldRotation = Quaternion.Identity;
        Begin(Roll());
        if (Partical != null) Partical.Active = true;
    }

    IEnumerator<Wait> PutBack()
    {
        yield return Wait.Seconds(0.05f);
        Object.Position = default;
    }

    IEnumerator<Wait> Roll()
    {
        MoveDirection.X = Random.Next(2) == 0 ? -1 : 1;
        while (true)
        {
            yield return Wait.EndOfFrame;
            if (MC != null) Object.Position += Vector3.Transform(MoveDirection, Object.Rotation) * ((MC.Running.RunningSpeed + speed) * Time.Delta);
        }
    }
}
