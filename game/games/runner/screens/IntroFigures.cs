using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>Shows the comic scene of the run's city.</summary>
public sealed class ActivateIntro : Component
{
    public SceneObject NormalIntro = null!, ChinaIntro = null!, ItalyIntro = null!;

    protected override void SwitchedOn()
    {
        Show(null);
        var city = Run.Prefs.GetInt(StartFlags.CityID);
        if (city == LevelManager.MixedCities) Begin(ShowDrawnCity());
        else Show(city);
    }

    /// <summary>The city of a mixed run is drawn when the road is laid.</summary>
    IEnumerator<Wait> ShowDrawnCity()
    {
        yield return Wait.Frame;
        Show(LevelManager.Instance?.FirstCity);
    }

    void Show(int? city) => (NormalIntro.Active, ChinaIntro.Active, ItalyIntro.Active) = (city == 0, city == 1, city == 2);
}

/// <summary>A figure that drifts through the comic scene and says something.</summary>
public sealed class BabyIntro : Component
{
    /// <summary>Units a second.</summary>
    public Vector3 moveSpeed;

    public clsAudio Sound = new();

    protected override void Start() => Begin(Speak());

    protected override void Update() => Object.WorldPosition += moveSpeed * Time.Delta;

    IEnumerator<Wait> Speak()
    {
        yield return Wait.Seconds(0.5f);
        AudioManager.PlaySoundFx(Sound);
    }
}

/// <summary>What the movements of the comic scene set off. One draw decides how both the figure and the dog go on.</summary>
public sealed class EntryAnimation : Component
{
    public Animator dogFury = null!;
    public SceneObject bangFx = null!, powFx = null!;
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

    protected override void Start() => r = Random.Next(2);

    void Burst(SceneObject effect)
    {
        effect.Active = true;
        AudioManager.PlaySoundFx(BangSound);
        if (EyeOpen != null) EyeOpen.Materials = [material];
    }
}
