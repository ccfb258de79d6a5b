/*
 * Draws the scene of a won game with and without its confetti and compares the two pictures pixel
 * by pixel. The scene first runs for 180 updates so that paper is falling, and a third picture
 * without confetti shows how much changes by itself.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Game.Frame;
using Playhouse.Stage;
using Playhouse.Tests.Graphics;

namespace Playhouse.Tests.Frame;

[Collection("Drawing")]
public sealed class ConfettiTests
{
    [SkippableFact]
    public void Paper_rains_over_the_picture_of_a_won_game()
    {
        using var easel = new Easel { Next = static () => [.. Workbench.Scenes.Find("PokeSweet_InApp_Game_Finish_Scene")!.Make().Objects()] };
        easel.Run.Scenes.Load("Next");
        for (var i = 0; i < 180; i++) easel.Run.Update();
        var before = Picture();
        easel.Run.Scenes.Get<Confetti>().Enabled = false;
        var without = Picture();
        Assert.InRange(Changed(before, without), 0.005, 0.05);
        Assert.InRange(Changed(without, Picture()), 0, 0.001); // all else hardly moves meanwhile

        Color[] Picture()
        {
            easel.Draw();
            var (width, height) = (easel.Run.Screen.Width, easel.Run.Screen.Height);
            return [.. Enumerable.Range(0, width * height).Select(i => easel.At(i % width, i / width))];
        }

        // Gives the share of pixels whose three colour differences add up to more than 0.5: 20
        // changed pixels of 1000 give 0.02.
        static double Changed(Color[] one, Color[] other) => one.Zip(other, static (a, b) =>
            Math.Abs(a.R - b.R) + Math.Abs(a.G - b.G) + Math.Abs(a.B - b.B) > 0.5f ? 1 : 0).Average();
    }
}
