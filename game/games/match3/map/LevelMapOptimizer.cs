using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Scrolls the map to the level to play, and switches off the buttons that are out of sight.</summary>
public sealed class LevelMapOptimizer(ScrollView scrollRect) : Component
{
    /// <summary>Units of the map beyond the screen's edges; a button's rays reach so far.</summary>
    const float offset = 260;

    LevelButton[] levels = [];
    bool isNew = true, hasComeBack;

    /// <summary>The open level with the highest number.</summary>
    public LevelButton? Newest => Array.FindLast(levels, static level => !level.IsLocked());

    protected override void Wake() => levels = [.. Object.AllBelow<LevelButton>(alsoInactive: true)];

    protected override void SwitchedOn() => hasComeBack = true;

    protected override void LateUpdate()
    {
        // With the last level open no button calls the map, which would begin at its top by itself.
        if (isNew && Newest is { } newest) scrollRect.Show(newest.Height);
        foreach (var level in hasComeBack ? levels : []) level.ShowItIfItCurrentLevel();
        (isNew, hasComeBack) = (false, false);
        var (top, bottom) = (scrollRect.Offset - offset, scrollRect.Offset + scrollRect.Pane.Size.Y + offset);
        foreach (var level in levels) level.Object.Active = level.Height > top && level.Height < bottom;
    }
}
