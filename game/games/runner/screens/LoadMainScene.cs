using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The comic scene before a run: it ends by itself or with a button, and then the player may go.</summary>
public sealed class LoadMainScene : Component
{
    /// <summary>Seconds.</summary>
    public float WaitTime = 20;

    public required MyCharacter MC;

    /// <summary>Shown, and hidden, when it ends.</summary>
    public List<SceneObject> EnableObjects = [], DisableObject = [];

    /// <summary>The scene itself; it is removed.</summary>
    public required SceneObject root;

    /// <summary>How wild the run shall be.</summary>
    public required SceneObject playMode;

    /// <summary>The screen of the run.</summary>
    public required SceneObject canvas;

    public clsAudio BabySitterSound = new();

    /// <summary>The run begins.</summary>
    public void proceedWithGameLoad()
    {
        playMode.Active = false;
        canvas.Active = true;
        MC.SetOff();
        foreach (var item in EnableObjects) item.Active = true;
        foreach (var item in DisableObject) item.Active = false;
        if (root != null) root.Remove();
    }

    protected override void SwitchedOn()
    {
        Begin(Play());
        Begin(Speak());
    }

    IEnumerator<Wait> Play()
    {
        canvas.Active = false;
        yield return Wait.Seconds(WaitTime);
        proceedWithGameLoad();
    }

    IEnumerator<Wait> Speak()
    {
        yield return Wait.Seconds(0.2f);
        AudioManager.PlaySoundFx(BabySitterSound);
    }
}
