using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>A level's button for games without worlds of their own: round, and coloured by the level's state. A locked one rattles.</summary>
/// <param name="chosen">Called with the number of a level that may be played.</param>
public sealed class LevelButton(Action<int> chosen) : Component
{
    readonly Texture[] blocks = [.. new[] { "grey", "green", "yellow", "blue" }.Select(static color => Run.Content.Get<Texture>("ui/round_" + color))];

    public int Level { get; private set; }
    public LevelState State { get; private set; }

    /// <summary>The button's object, also as a template.</summary>
    public SceneObject Make(string name, params Component[] more)
    {
        var button = new SceneObject(name)
        {
            Components = { new Button(Press) { Sound = "", Reach = LevelGrid.Gap / 2 }, new PopIn(), new LevelFace(), this },
            Children = { LevelFace.Parts },
        };
        foreach (var component in more) button.Components.Add(component);
        return button;
    }

    /// <param name="stars">None where the level has none to show.</param>
    public void Show(int level, LevelState state, int? stars = null)
    {
        (Level, State) = (level, state);
        var (face, block) = (Get<LevelFace>(), blocks[(int)state]);
        if (state == LevelState.Locked) face.ShowLocked(block, hasLock: true);
        else face.ShowOpen(block, level, stars, isNext: state == LevelState.Current);
    }

    void Press()
    {
        var isLocked = State == LevelState.Locked;
        Run.Sound.PlayOnce(isLocked ? "effects/lock" : KitButton.Sound);
        if (isLocked) Get<LevelFace>().ShakeLock();
        else chosen(Level);
    }
}
