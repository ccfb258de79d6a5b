using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Kit;

namespace Playhouse.Stage.Kit;

/// <summary>A window that opens the level end as after a won or a lost level.</summary>
public sealed class TestValues(KitGame game) : Component
{
    public Area windowRect = new(0, 0, 170, 100);

    public Texture? backgroundTex2D;
    public int stars = 2, score = 387;
    public float secondsCountPoints = 3;
    public bool hasNewRecord;

    public void Create(bool success)
    {
        Delete();
        stars = Math.Clamp(stars, 0, LevelManager.MostStars);
        score = Math.Max(0, score);
        secondsCountPoints = Math.Clamp(secondsCountPoints, 0.1f, 25);
        LevelCompleted.OfScene.backgroundTexture = backgroundTex2D;
        LevelCompleted.OfScene.hasNewRecord = hasNewRecord;
        LevelCompleted.Show(game, success, stars, score, secondsCountPoints);
    }

    /// <summary>Ends the level of whatever game on the kit is being played; without stars it is lost.</summary>
    public static void EndLevel(int stars, int score)
    {
        LevelCompleted.OfScene.Init(won: stars > 0, stars, score);
        LevelCompleted.OfScene.Open(secondsToCount: 3);
    }

    public static void Delete() => LevelCompleted.OfScene.Close();

    protected override void DrawGui()
    {
        windowRect = Gui.BeginWindow(0, windowRect, "Level Completed");
        Gui.Style = Gui.Style with { Size = 15 };
        Gui.BeginRow();
        if (Gui.Button("Create Level Success", 155, 55)) Create(true);
        if (Gui.Button("Create Level Fail", 155, 55)) Create(false);
        Gui.EndRow();
        Gui.EndWindow();
    }
}
