using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>
/// The main vehicle is at the exit: the result is stored at once, its baby cheers, the camera glides to the magic box, and the box opens.
/// A vehicle without a baby drives out instead.
/// </summary>
public sealed class LevelEnd : OnePerScene<LevelEnd>
{
    /// <summary>The part of a quarter of a vehicle, and of the exit, that has to touch.</summary>
    const float Reach = 0.23f;

    const float GlideFrom = 0.7f, GlideSpeed = 1.17f, LongestCheer = 7.1f; // seconds
    const float DriveTime = 0.5f, DriveSpeed = 8.23f, GoneAfter = 0.7f, ShowsAfter = 1.1f;
    const float CountUp = 2.7f;

    float finishTime;

    /// <summary>0: the level goes on, 1: it was won, 3: all of it has been seen.</summary>
    public int exitAnimStep { get; private set; }

    /// <summary>What the player needs while playing; it gives way to the level's end.</summary>
    public required SceneObject PlayDisplay { get; init; }

    public required SceneObject MagicBoxView { get; init; }

    /// <summary>Shows how the level went, or lets the next one begin.</summary>
    public void LevelCompleted(bool show)
    {
        PlayDisplay.Active = !show;
        if (show) Kit.LevelCompleted.OfScene.Open(CountUp);
    }

    /// <summary>To be called in every update of the main vehicle.</summary>
    public void CheckSolution(Block main)
    {
        var grid = Grid.Instance;
        if (grid.state != STATE.Finished)
        {
            exitAnimStep = 0;
            if (IsAtExit(main)) Finish(main);
        }
        else if (!grid.wasHandTutorial)
        {
            if (main.cv is { Baby: not null } view) Celebrate(view);
            else if (exitAnimStep < 3) DriveOut(main);
        }
    }

    static bool IsAtExit(Block main)
    {
        var (place, mark) = (main.Object.Position, Exit.Instance.Object);
        var half = Reach * new Vector2(mark.Scale.X, mark.Scale.Y);
        return Grid.RectCollideRect(new(place.X, place.Y), Reach * new Vector2(main.scaleWidth, main.scaleHeight),
            new(mark.Position.X - half.X, mark.Position.Y), half);
    }

    void Finish(Block main)
    {
        var grid = Grid.Instance;
        (grid.state, finishTime, exitAnimStep) = (STATE.Finished, Time.Now, 1);
        if (Constructor.Instance.isEnabled) ReturnToEditor();
        else if (!grid.wasHandTutorial) Rate();
        main.cv?.PlayRandomAnim(CarView.exitAnims);
        main.cv?.DisableAllSounds();
    }

    /// <summary>Nothing is rated or stored, and every way on leads to the same level.</summary>
    static void ReturnToEditor()
    {
        var end = Kit.LevelCompleted.OfScene;
        (end.eventListener, end.loadLevelCallbackName) = (Constructor.Instance.Object, nameof(Constructor.LoadSameLevel));
        (end.useLevelManager, end.needToCheckNewRecord) = (false, false);
        end.Init(won: true, earnedStars: 0, points: 0);
    }

    static void Rate()
    {
        var (grid, hints, end) = (Grid.Instance, SolverButton.Instance.Used, Kit.LevelCompleted.OfScene);
        var result = new BestResult(grid.moves.Count, grid.gameTimeDuration);
        (end.eventListener, end.loadLevelCallbackName) = (Constructor.Instance.Object, nameof(Constructor.LoadLevelEvent));
        (end.useLevelManager, end.needToCheckNewRecord) = (true, false);
        end.backgroundTexture = Seasons.Instance.GetLevelCompletedSeasonBackground();
        end.hasNewRecord = result.Beats(grid.Best);
        if (end.hasNewRecord)
        {
            grid.Best = result;
            result.Write(Constructor.Instance.Place);
        }
        end.Init(won: true, Rating.Stars(result.Seconds, hints), Rating.Score(result, hints));
    }

    /// <summary>The box opens when the baby has cheered, and at last when it still does.</summary>
    void Celebrate(CarView view)
    {
        var time = Time.Now - finishTime;
        if (time > GlideFrom) Glide();
        var stillCheers = view.IsPlayingAnims(CarView.exitAnims) && time <= LongestCheer;
        if (exitAnimStep == 3 || stillCheers) return;
        exitAnimStep = 3;
        MagicBoxSurprises.Instance.Open();
    }

    void Glide()
    {
        var camera = Grid.Instance.vehiclesCamera.Object;
        camera.Get<ClipPlayer>().Stop();
        var part = Time.Delta * GlideSpeed;
        camera.WorldPosition = Vector3.Lerp(camera.WorldPosition, MagicBoxView.WorldPosition, part);
        camera.WorldRotation = Quaternion.Slerp(camera.WorldRotation, MagicBoxView.WorldRotation, part);
    }

    void DriveOut(Block main)
    {
        var time = Time.Now - finishTime;
        if (time < DriveTime) main.Object.Position += new Vector3(DriveSpeed * Time.Delta, 0, 0);
        else if (exitAnimStep == 1)
        {
            exitAnimStep = 2;
            main.Object.Remove(GoneAfter);
            main.cv?.mainBlockEffect?.Active = true;
        }
        if (time <= ShowsAfter) return;
        exitAnimStep = 3;
        LevelCompleted(show: true);
    }
}
