using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Waits for a touch, and then opens with the movement "Tap", which calls <see cref="BoxOPen"/>.</summary>
public abstract class Wrapped : Component
{
    /// <summary>Shows what to do.</summary>
    public required SceneObject TapToStart;

    public clsAudio LoadSound = new(), TapSound = new();
    public bool TapClicked;

    /// <summary>It is open: what is in it comes out.</summary>
    public abstract void BoxOPen();

    protected override void Start()
    {
        TapToStart.Active = true;
        AudioManager.PlaySoundFx(LoadSound);
    }

    protected override void Update()
    {
        if (TapClicked || !Run.Input.Pressed || Run.Interface.IsTouched) return;
        TapClicked = true;
        Get<Animator>().Trigger("Tap");
        TapToStart.Active = false;
        AudioManager.PlaySoundFx(TapSound);
    }
}
