/*
 * Checks the power-ups of the box game: when their buttons are open and what they do to the things
 * in a crate. Apart from the timetable, the tests fill a BoxField by hand and call its Press,
 * which moves the manager's reactionTime on until the button is open and then starts the action.
 * Things lists the active things by name in the crate's order, so many results are compared as
 * lists of names.
 */
using Playhouse.Game.Games.BoxTap;

namespace Playhouse.Tests.Games.BoxTap;

public sealed class PowerTests
{
    [Theory]
    [InlineData("Minimize", "11-13 20-23 30-33")]
    [InlineData("Identical", "20-22 30-32")]
    [InlineData("Reorganize", "15-20 30-35")]
    [InlineData("SuperStone", "1-2 13-15 26-28")]
    [InlineData("DeleteSame", "14-16 28-30")]
    public void Buttons_open_now_and_then(string word, string windows)
    {
        var power = Array.Find(PowerUp.All, power => power.Word == word)!;
        var seconds = Enumerable.Range(0, 36).ToArray();
        // Both ends of a window count, hence the 1 that is added: "20-23" becomes 20, 21, 22 and
        // 23.
        var open = windows.Split(' ').Select(static w => w.Split('-').Select(int.Parse).ToArray())
            .SelectMany(static w => Enumerable.Range(w[0], w[1] - w[0] + 1));
        Assert.Equal(open, seconds.Where(second => power.IsOpen(2, 1, second)));
        // In group 1 the same windows hold from the level after the power-up's lesson. In the
        // lesson itself the button is open at every second, and in the level before it at none.
        Assert.Equal(open, seconds.Where(second => power.IsOpen(1, power.Lesson + 1, second)));
        Assert.All(seconds, second => Assert.Equal((false, true), (power.IsOpen(1, power.Lesson - 1, second), power.IsOpen(1, power.Lesson, second))));
    }

    [Fact]
    public void Boxes_are_halved_once_and_then_not_dealt_out_again()
    {
        using var field = new BoxField();
        var (box, big) = (field.Add("pink", 0, 3), field.Add("blue", 2, 2));
        // This one starts at twice its size, and three presses must still leave both boxes at 0.5.
        big.Scale *= 2;
        for (var i = 0; i < 3; i++) field.Press("Minimize");
        Assert.Equal((0.5f, 0.5f), (box.Scale.X, big.Scale.X));
        // After the halving the order of the boxes must stay as it was.
        field.Press("Reorganize");
        Assert.Equal(["pink(Clone)", "blue(Clone)"], field.Things);
    }

    [Fact]
    public void Reorganize_deals_out_the_same_kinds_and_leaves_other_things_alone()
    {
        using var field = new BoxField();
        field.Add(Special.Stone("pink"), 0, 5);
        string[] kinds = ["pink", "pink", "pink", "yellow", "blue", "green"];
        // Two rows of three: the fifth box, i = 4, lies at x 0 and y 3.
        for (var i = 0; i < kinds.Length; i++) field.Add(kinds[i], -2 + i % 3 * 2, 1 + i / 3 * 2);
        var before = field.Things;
        // Chance may deal out the same order again, so up to five presses are allowed for a
        // change.
        for (var i = 0; i < 5 && field.Things.SequenceEqual(before); i++) field.Press("Reorganize");
        Assert.NotEqual(before, field.Things);
        // Sorted, the names are the same as before, so no kind was gained or lost. The stone keeps
        // its place at the front.
        Assert.Equal(before.Order(), field.Things.Order());
        Assert.Equal(before[0], field.Things[0]);
    }

    [Fact]
    public void Identical_makes_one_burst_of_all_and_gives_the_rest_its_names_back()
    {
        using var field = new BoxField();
        var middle = field.Add("yellow", 0, 3);
        field.Add("pink", -1, 3);
        field.Add("blue", 1, 3);
        // Too far from the others to be caught, so it has to get its own name back.
        field.Add("green", 2.8f, 3);
        field.Press("Identical");
        // Started directly, without waiting for an open window, while the boxes still count as
        // identical. It must not spoil the burst.
        field.Player.The<ButtonsManager>().StartButtonAction("Reorganize");
        field.Tap(middle, then: 1.5);
        Assert.Equal(["green(Clone)"], field.Things);
        Assert.Equal(30, field.Score);
        Assert.False(field.Player.The<IdenticalMode>().identicalActive);
    }

    [Fact]
    public void Boxes_have_their_own_names_again_for_whatever_follows_an_identical_burst()
    {
        using var field = new BoxField();
        field.Add("green", 2.8f, 0.5f);
        field.Add("violet", -2, 0.5f);
        for (var round = 0; round < 2; round++)
        {
            var middle = field.Add("yellow", 0, 4);
            field.Add("pink", 1, 4);
            field.Press("Identical");
            // No time passes after the tap, so Reorganize comes before the burst has had time to
            // end. The second round repeats this on boxes that have been through it once.
            field.Tap(middle, then: 0);
            field.Press("Reorganize");
        }
        field.Player.Seconds(1.5);
        Assert.Equal(["green(Clone)", "violet(Clone)"], field.Things.Order());
    }

    [Fact]
    public void The_broom_ends_the_lightning_for_good()
    {
        using var field = new BoxField();
        field.Add(Special.Eater(), 0, 3);
        var box = field.Add("pink", 1, 3);
        field.Player.Seconds(1);
        Assert.NotNull(field.Player.Run.Scenes.Find("Lightning"));
        field.Press("DeleteSame");
        // The box goes two down and a second later two up again, so it ends beside the eater where
        // it began. Coming back must not start the lightning anew.
        foreach (var y in new[] { -2, 2 })
        {
            field.Player.Seconds(1);
            box.Position += new System.Numerics.Vector3(0, y, 0);
        }
        // Longer than the three seconds that an eater needs for a box.
        field.Player.Seconds(4);
        Assert.Equal(["Eater(Clone)", "pink(Clone)"], field.Things);
        Assert.Null(field.Player.Run.Scenes.Find("Lightning"));
    }

    [Fact]
    public void The_broom_sweeps_away_what_is_in_the_way()
    {
        using var field = new BoxField();
        field.Add(Special.Bomb(), 0, 3);
        field.Add(Special.Dynamite(), 1, 1);
        field.Add(Special.Sleeper("Neutral", "sleeper", 1, 1), -1, 1);
        field.Add(Special.Sleeper("Obstacles2", "rock", 1, 1), -1, 5);
        field.Add("pink", 2, 4);
        field.Press("DeleteSame");
        Assert.Equal(["pink(Clone)"], field.Things);
    }

    [Fact]
    public void A_stone_is_sent_once_for_any_number_of_wishes_and_three_in_a_level()
    {
        // The spawner is switched on here, since the stone has to be sent by it.
        using var field = new BoxField();
        (field.Spawner.Enabled, field.Spawner.readyToInstantiate) = (true, true);
        // Two presses in a row bring one stone, so the rounds end with 1, 2, 3, 3 and 3 stones.
        for (var i = 1; i <= 5; i++)
        {
            field.Press("SuperStone");
            field.Press("SuperStone");
            field.Player.Seconds(2.5);
            Assert.Equal(Math.Min(i, 3), field.Things.Count(static name => name.Contains("Superstone")));
        }
    }
}
