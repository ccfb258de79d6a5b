using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A cow that moos once when the player comes near, and whenever the player runs into it.</summary>
public sealed class Cow : Touchable
{
    public clsAudio CowIdelSound = new(), CowCollistionSound = new();
    public float StartAudioAt;
    public MyCharacter? MC;
    public bool isPLayed;

    protected override void Start() => MC = MyCharacter.Instance;

    protected override void Update()
    {
        if (isPLayed || MC == null || MC.DistanceTo(Object) >= StartAudioAt) return;
        AudioManager.PlaySoundFx(CowIdelSound);
        isPLayed = true;
    }

    protected override void Touched(SceneObject other)
    {
        if (other.Tag == Tags.Player) AudioManager.PlaySoundFx(CowCollistionSound);
    }
}
