using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Kit;

namespace Playhouse.Stage.Kit;

/// <summary>A window that unlocks a game's groups and levels in bulk.</summary>
public sealed class TestManager(KitGame game) : Component
{
    const float LeastWidth = 270; // for the title

    Area windowRect = new(560, 10, LeastWidth, 0);
    bool drawUnlockWindow;

    public bool isEnabledTestTool = true;
    public int unlockGroupTill = 5, unlockLevelTill = 5;
    public bool setRandomStars = true;

    /// <summary>First forgets all that this game has stored.</summary>
    public bool removeAllPreferences;

    public void Unlock()
    {
        Fold(false);
        if (removeAllPreferences) game.KitPreferences.DeleteAll();
        var levels = game.LevelManager;
        for (var group = 1; group <= unlockGroupTill; group++)
        {
            levels.UnlockGroup(group);
            for (var level = 1; level <= unlockLevelTill + 1; level++)
            {
                levels.UnlockNextLevelInGroup(group, level);
                if (setRandomStars) levels.SetStars(group, level, Random.Next(0, 3));
            }
        }
        Scenes.Load(Scenes.Active.Name);
    }

    /// <summary>Shuts all groups but the first again, and goes back to its first level.</summary>
    public void Lock()
    {
        Fold(false);
        for (var group = 2; group <= game.Groups.Length; group++) game.LevelManager.LockGroup(group);
        foreach (var key in new[] { LevelManager.CURRENT_GROUP_LEVEL_TAG, LevelManager.CURRENT_LEVEL_TAG }) game.KitPreferences.DeleteKey(key);
        KitPreferences.Save();
        Scenes.Load(Scenes.Active.Name);
    }

    protected override void DrawGui()
    {
        if (!isEnabledTestTool) return;
        windowRect = Gui.BeginWindow(17, windowRect, "Unlock Groups & Levels");
        if (drawUnlockWindow) DrawUnlockWindow();
        if (Gui.Button("Enable/Disable", 200, 55)) Fold(!drawUnlockWindow);
        Gui.EndWindow();
    }

    void DrawUnlockWindow()
    {
        unlockGroupTill = Number("Unlock Group till: ", unlockGroupTill);
        unlockLevelTill = Number("Unlock Level till: ", unlockLevelTill);
        setRandomStars = Gui.Toggle(setRandomStars, "Set Random Stars");
        removeAllPreferences = Gui.Toggle(removeAllPreferences, "Remove all stored preferences");
        if (Gui.Button("Unlock", 200, 55)) Unlock();
        if (Gui.Button("Lock", 200, 55)) Lock();
    }

    /// <summary>Without a size, the window takes that of its new contents.</summary>
    void Fold(bool open) => (drawUnlockWindow, windowRect) = (open, windowRect with { Width = LeastWidth, Height = 0 });

    /// <summary>What is no number leaves the old one standing; an emptied field is 0, so that another digit can be typed.</summary>
    static int Number(string label, int value)
    {
        Gui.BeginRow();
        Gui.Label(label);
        var text = Gui.Field($"{value}");
        Gui.EndRow();
        return short.TryParse("0" + text, out var typed) ? typed : value;
    }
}
