/*
 * Starts the picked level from its pop-up: field, session, camera, then the page.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>The play button of the start pop-up.</summary>
public sealed class StarLevelButton : Component
{
    public void OnClick()
    {
        // The pop-up opens after a level has been picked, so main is set beyond this point.
        if (CPanel.uiAnimation > 0 || UIServer.main.currentPage != "LevelSelectedPopup") return;
        var level = LevelProfile.main!;
        FieldAssistant.main.CreateField();
        SessionAssistant.main.StartSession(level.target, level.limitation);
        FieldCamera.main.ShowField();
        // Comes last because ScoreBar reads the session as soon as the page switches it on.
        UIServer.main.ShowPage("Field");
    }
}
