using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>Who has never won a point is shown both buttons once; and everybody the way on from a record.</summary>
public sealed class Lesson(SceneObject jump, SceneObject swing) : Component
{
    const float SwingShown = 6; // seconds

    float shown;
    bool isNew, hasJumped, hasSwung;

    /// <summary>What to press next, or null.</summary>
    public SceneObject? Next
    {
        get
        {
            if (PB_GameController.Instance._mode == "NewRecord") return jump;
            if (!isNew || !IsPlaying) return null;
            return !hasJumped ? jump : !hasSwung && shown < SwingShown ? swing : null;
        }
    }

    static bool IsPlaying => PB_GameController.Instance._mode == "Game";

    protected override void Start() => isNew = PB_GameController.Instance.IsNew;

    protected override void Update()
    {
        if (Next == swing) shown += Time.Delta;
    }

    public void Button1() => hasJumped |= IsPlaying;

    public void Button2() => hasSwung |= IsPlaying && hasJumped;
}
