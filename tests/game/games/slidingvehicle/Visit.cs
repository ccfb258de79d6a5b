using Playhouse.Game.Games.SlidingVehicle;
using Playhouse.Stage.Play;
using Playhouse.Stage.SlidingVehicle;

namespace Playhouse.Tests.Games.SlidingVehicle;

/// <summary>A player before the board of a level, and the robot that can play it.</summary>
sealed class Visit : IDisposable
{
    public Visit(int group = 1, int level = 2, int width = 1280, int height = 720)
    {
        Player = new("InApp_Clear_Path", new()
        {
            Width = width, Height = height,
            Preferences = { ["ClearPath_LevelManager_CurrentGroup"] = $"{group}", ["ClearPath_LevelManager_CurrentLevel"] = $"{level}" },
        });
        Robot = new(Player);
        Player.Seconds(level == 1 ? 0.1 : 3.2); // the camera looks at the main vehicle first
    }

    public Player Player { get; }

    /// <summary>How many errors the log may hold in the end.</summary>
    public int Errors { get; set; }

    public RobotHand Robot { get; }

    public Grid Grid => Grid.Instance;
    public Constructor Loader => Constructor.Instance;

    /// <summary>Where each vehicle begins, by its id.</summary>
    public int[] Cells => [.. Grid.blocks.Select(static block => block.ij[0])];

    /// <summary>Puts vehicles on the board in place of a level.</summary>
    public void Put(params BT[] vehicles)
    {
        GameStateData.Instance.myData.ls.Insert(0, new() { lN = 999, mB = vehicles[0], bs = [.. vehicles[1..]], tBS = [] });
        Loader.LoadLevel(999);
        Player.Update();
    }

    public void Drag(int vehicle, float cells)
    {
        Robot.Drag(Grid.blocks[vehicle], cells);
        Player.Seconds(0.5);
    }

    public void Win()
    {
        for (var moves = 0; moves < 40 && Grid.state != STATE.Finished; moves++)
        {
            Robot.MoveOn();
            Player.Seconds(0.5);
        }
        Assert.Equal(STATE.Finished, Grid.state);
    }

    public void Press(string button)
    {
        Player.Tap(Player.Object(button));
        Player.Seconds(0.1);
    }

    public void Dispose()
    {
        Assert.Equal(Errors, Player.Run.Log.ErrorCount);
        Player.Dispose();
    }
}
