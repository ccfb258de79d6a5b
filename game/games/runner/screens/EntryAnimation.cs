using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>What the movements of the comic scene set off. One draw decides how both the figure and the dog go on.</summary>
public sealed class EntryAnimation : Component
{
    public required Animator dogFury;
    public required SceneObject bangFx, powFx;
    public clsAudio BangSound = new(), DogRactionSound = new();

    /// <summary>Eyes that open wide, and what they look like then.</summary>
    public MeshVisual? EyeOpen;

    public Material material = Material.Vinyl;

    int r;

    public void ChangeAction() => Get<Animator>().Set("Action", r);

    public void DogFuryAnim(string animName)
    {
        dogFury.Set(animName, r);
        AudioManager.PlaySoundFx(DogRactionSound);
    }

    public void ActivateBang() => Burst(bangFx);

    public void ActivatePow() => Burst(powFx);

    protected override void Wake()
    {
        bangFx.Foresee();
        powFx.Foresee();
    }

    protected override void Start() => r = Random.Next(2);

    void Burst(SceneObject effect)
    {
        effect.Active = true;
        AudioManager.PlaySoundFx(BangSound);
        if (EyeOpen != null) EyeOpen.Materials = [material];
    }
}
