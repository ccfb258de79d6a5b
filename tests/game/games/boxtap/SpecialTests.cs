/*
 * Checks the special things of the box game, such as bombs, dynamite, eaters, presents and super
 * stones, and the workbench scene "TapTools" in which they can be tried. Most tests put things at
 * chosen places in an empty BoxField, let time pass or tap one of them, and then compare the names
 * left in the crate and the score. Distances and waiting times lie just inside or just outside the
 * limit that is meant, so a small change of a reach or a delay shows up here.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Game.Games.BoxTap;
using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Kit;
using Playhouse.Stage.Features.Tap;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.BoxTap;

public sealed class SpecialTests
{
    /// <summary>
    /// The bomb lies at y 3, so the spared box is 1.36 away in the narrow field and 1.02 in the
    /// wide one, against 1.3 and 0.98 for the box that is caught.
    /// </summary>
    [Theory]
    [InlineData(1.3f, 4.36f, false)]
    [InlineData(0.98f, 4.02f, true)]
    public void A_bomb_bursts_what_lies_around_it_and_spares_other_explosives(float caught, float spared, bool wide)
    {
        using var field = new BoxField(wide: wide);
        var bomb = field.Add(Special.Bomb(), 0, 3);
        field.Add("pink", caught, 3);
        field.Add("blue", 0, spared);
        // This bomb and the dynamite are only 0.95 away, well within reach, and must stay all the
        // same.
        field.Add(Special.Bomb(), -0.95f, 3);
        field.Add(Special.Dynamite(), 0, 2.05f);
        field.Player.Update();
        field.Tap(bomb);
        Assert.Equal(["blue(Clone)", "Bomb(Clone)", "Dynamite(Clone)"], field.Things);
        Assert.Equal(0, field.Score);
    }

    [Fact]
    public void Dynamite_throws_everything_about_unless_it_is_put_out()
    {
        using var field = new BoxField();
        var dynamite = field.Add(Special.Dynamite(), 0, 3);
        var box = field.Add("pink", 2, 1);
        // The fuse ends between 6.9 and 7.1 seconds: just before, the box is at rest, and just
        // after, it flies upwards.
        field.Player.Seconds(6.9);
        Assert.Equal(0, box.Get<Body>().Velocity.Length());
        field.Player.Seconds(0.2);
        Assert.True(box.Get<Body>().Velocity.Y > 1.5f);
        // The variable still holds its object. A removed scene object compares equal to null.
        Assert.True(dynamite == null);

        // Tapped in time, it goes without a blast and without points.
        field.Tap(field.Add(Special.Dynamite(), 0, 3));
        Assert.DoesNotContain("Dynamite(Clone)", field.Things);
        Assert.Equal(0, field.Score);
    }

    [Fact]
    public void A_tap_that_passes_a_bomb_sets_off_nothing()
    {
        using var field = new BoxField();
        field.Add(Special.Dynamite(), 2.5f, 1);
        // Straight above the box, three units away.
        field.Add(Special.Bomb(), 0.4f, 3.5f);
        var box = field.Add("pink", 0.4f, 0.5f);
        field.Player.Update();
        field.Tap(box);
        Assert.Equal(["Dynamite(Clone)", "Bomb(Clone)"], field.Things);
    }

    [Fact]
    public void An_eater_needs_three_seconds_beside_a_box_and_a_tap_saves_the_box()
    {
        using var field = new BoxField();
        var eater = field.Add(Special.Eater(), 0, 3);
        var box = field.Add("pink", 1, 3);
        field.Add("blue", 1.4f, 4.5f);
        field.Player.Seconds(2);
        // The box is away for two seconds, but the time beside the eater adds up: 2 and 0.8
        // seconds are too few, 2 and 1.2 are enough.
        box.Position += new Vector3(0, -2, 0);
        field.Player.Seconds(2);
        box.Position += new Vector3(0, 2, 0);
        field.Player.Seconds(0.8);
        Assert.Contains("pink(Clone)", field.Things);
        field.Player.Seconds(0.4);
        Assert.Equal(["Eater(Clone)", "blue(Clone)"], field.Things);

        field.Add("green", 1, 3);
        field.Player.Seconds(1);
        // The green box had one second beside the eater. With the eater gone, four more do it no
        // harm.
        field.Tap(eater, then: 4);
        Assert.Equal(["blue(Clone)", "green(Clone)"], field.Things);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void The_monster_eats_without_a_flame_unless_it_fades(bool fades, int boxesLeft)
    {
        using var field = new BoxField();
        var monster = field.Add(Special.Hungry(monsterTransform.Name, "monster", new monsterTransform()), 0, 3);
        field.Add("pink", 1, 3).Add(new monsterTransformManager { Enabled = false });
        field.Player.Seconds(2);
        Assert.Null(field.Player.Run.Scenes.Find(thunderboltManager.FireballName));
        // Called after two of the four seconds, before the box is eaten. The monster then goes and
        // the box stays; otherwise it is the other way round.
        if (fades) monster.Get<monsterTransform>().removeEater();
        field.Player.Seconds(2);
        Assert.Equal((fades, boxesLeft), (monster == null, field.Things.Count(static name => name == "pink(Clone)")));
    }

    [Fact]
    public void Every_tool_of_the_workbench_works()
    {
        using var player = new Player("TapTools");
        BoxGame.Kit.KitPreferences.SetInt("LEVEL", 12);
        // The order matters, as some buttons act on what an earlier one has brought, such as "Put
        // it out" after "Light fuse".
        string[] buttons =
        [
            "Monster", "Eater", "Count down", "Fireball", "New order", "Blast", "Eater", "Fade", "Light fuse", "Put it out",
            "Gem", "Hide gems", "Level's place", "Present", "Overlay",
        ];
        foreach (var button in buttons)
        {
            player.Seconds(0.6);
            player.Tap(player.Object(button));
        }
        // What holds after the last button, "Overlay": time stands still until the tap in the
        // middle sets its pace back to 1.
        Assert.Equal((0, false), (player.Run.Time.Pace, player.Run.Input.ShowsCursor));
        Assert.Equal((null, null), (player.Run.Scenes.Find("Dynamite"), player.Run.Scenes.Find("Present watcher")));
        Assert.Same(player.Run.Content.Get<Texture>(BoxGame.Rules.Art.Places[2]), player.Object("_background").Get<Image>().Picture);
        player.Tap(0.5f, 0.5f);
        Assert.Equal(1, player.Run.Time.Pace);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Theory]
    [InlineData(0, false), InlineData(10, true)]
    public void The_workbench_ends_a_short_level(int score, bool wins)
    {
        using var player = new Player("TapTools");
        player.Seconds(0.6);
        player.Tap(player.Object("Short level"));
        // Both components keep a score, so both get the same one.
        player.The<clickdetecting_csharp>().counterScore = player.The<winlost_csharp>().counterScore = score;
        player.Until(() => LevelCompleted.IsShown, 22);
        Assert.Equal(wins, LevelCompleted.instance!.success);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void A_present_pours_out_fifteen_boxes_once()
    {
        using var field = new BoxField();
        var present = field.Add(Special.Generator(), 0, 1);
        field.Player.Update();
        field.Tap(present, then: 0.1);
        // A second tap on the same present, a tenth of a second later, must add nothing. Nor may
        // the second present below.
        field.Tap(present, then: 1);
        field.Tap(field.Add(Special.Generator(), 1, 1), then: 3);
        Assert.Equal(15, field.Things.Length);
    }

    [Fact]
    public void A_super_stone_bursts_its_colour_everywhere_as_one()
    {
        using var field = new BoxField();
        var stone = field.Add(Special.Stone("pink"), 0, 3);
        for (var i = 0; i < 3; i++)
        {
            // The pink boxes are 2.1 apart, too far to catch one another, so only the stone can
            // burst them together.
            field.Add("pink", -2 + 2.1f * i, 0.5f);
            field.Add("blue", -2 + 2.1f * i, 1.5f);
        }
        field.Player.Update();
        field.Tap(stone);
        Assert.Equal(["blue(Clone)", "blue(Clone)", "blue(Clone)"], field.Things);
        Assert.Equal(100, field.Score); // the stone counts twice: itself, and as a thing of its colour
    }

    [Fact]
    public void A_big_box_reaches_further()
    {
        using var field = new BoxField();
        var box = field.Add("pink", 0, 3);
        // Both pink boxes are 1.6 away, but only the one of double size is caught.
        field.Add("pink", 1.6f, 3).Scale *= 2;
        field.Add("pink", -1.6f, 3);
        field.Player.Update();
        field.Tap(box);
        Assert.Equal(["pink(Clone)"], field.Things);
    }
}
