/*
 * Decides from the skin's completed levels whether its level is open, and sets the elements, the
 * button and the animation accordingly when switched on. A level won meanwhile shows only at the
 * next switching on.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Keeps a level shut until the one before has been won, and highlights the one to play.</summary>
public sealed partial class LevelButtonLocker(Skin skin) : Component
{
    const float HighlightDelay = 0.5f;

    public bool alwaysUnlocked;
    public SceneObject[] lockedElements = [], unlockedElements = [];

    /// <summary>
    /// Valid only after LevelButton has woken, as that is where the profile gets its number.
    /// </summary>
    int num => Get<LevelButton>().profile.level;

    public bool IsLocked() => !alwaysUnlocked && num > 1 && !skin.IsComplete(num - 1);
    /// <summary>
    /// Leaves out level 1, which has no level before it; IsCheckNext1 answers for that one.
    /// </summary>
    public bool IsCheckNext() => !alwaysUnlocked && num > 1 && !skin.IsComplete(num);
    public bool IsCheckNext1() => !skin.IsComplete(1);

    protected override void SwitchedOn()
    {
        var isLocked = IsLocked();
        foreach (var element in lockedElements) element.Active = isLocked;
        foreach (var element in unlockedElements) element.Active = !isLocked;
        Get<Button>().Enabled = !isLocked;
        Get<Animator>().Enter("Normal");
        Begin(Highlight());
    }

    IEnumerator<Wait> Highlight()
    {
        yield return Wait.Seconds(HighlightDelay);
        Log.Info($"{num} {IsCheckNext()} {IsLocked()}");
        // With levels 1 to 4 won, 5 is highlighted: it is open but not won, while 6 is still
        // locked.
        var isNext = num == 1 ? IsCheckNext1() : IsCheckNext() && !IsLocked();
        if (isNext) Get<Animator>().Trigger("Highlighted");
    }
}
