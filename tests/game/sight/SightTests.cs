/*
 * Checks that pictures and models used in play can be told apart at a glance, by outline as well
 * as by colour. One test turns each set into shapes and compares them in pairs; the other works on
 * raw pixels, measuring the contrast between a light sign and what lies right around it. Both load
 * their content through a test run that is disposed at the end.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Game.Games.TapGame;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Sight;

/// <summary>One child in twelve sees colours differently, and all look quickly.</summary>
public sealed class SightTests
{
    const float LeastOutline = 0.1f, ClearOutline = 0.12f, ClearColour = 10, LeastContrast = 3;

    static readonly string[] toys = [.. Piece.Kinds, "neutral"], chips = ["blue", "green", "orange", "purple", "red", "yellow"];
    static readonly string[] blocks = ["blue", "green", "lblue", "magenta", "orange", "red", "yellow"];

    /// <summary>Models or pictures, what lies among each other there, and how far the colours must be apart at least.</summary>
    public static TheoryData<string, string[], float> Sets => new()
    {
        { "boxtap/boxes", Piece.Kinds, 12 },
        { "tapgame/candy", toys, 6 }, { "tapgame/fluff", toys, 6 }, { "tapgame/fish", toys, 6 }, { "tapgame/chatter", toys, 6 }, { "tapgame/saucer", toys, 6 },
        { "match3/fruit", chips, 2 }, { "match3/gems", chips, 4 }, { "colourblocks", blocks, 2 },
    };

    [Theory]
    [MemberData(nameof(Sets))]
    public void What_must_be_told_apart_differs_in_its_outline_too(string set, string[] kinds, float leastColour)
    {
        using var run = TestRun.Of();
        var isOnGround = set == "colourblocks";
        // Flat sets load one texture per kind; the others are read as models in one go, so names
        // are matched to pieces by position in kinds.
        Shape[] shapes = set.StartsWith("match3") || isOnGround
            ? [.. kinds.Select(kind => Shape.Of(kind, run.Content.Get<Texture>($"{set}/{kind}"), isOnGround))]
            : [.. PieceModel.Read(set, kinds).Select((piece, i) => Shape.Of(kinds[i], piece.Body))];
        // Comparing only with earlier shapes takes each pair once: six chips give 15 pairs.
        foreach (var (i, one) in shapes.Index())
            foreach (var other in shapes[..i])
            {
                var (outline, colour) = (one.Unlike(other), Eyes.Apart(one.Light, other.Light));
                // An outline of 0.11 passes only with a colour distance of 10 or more, while 0.12
                // needs just the set's own minimum.
                var isClear = outline >= ClearOutline || (outline >= LeastOutline && colour >= ClearColour);
                Assert.True(isClear && colour >= leastColour, $"{one.Name} and {other.Name}: outline {outline:0.000}, colour {colour:0.0}");
            }
    }

    [Fact]
    public void The_white_sign_of_a_pause_stands_out_from_its_button()
    {
        using var run = TestRun.Of();
        var picture = run.Content.Get<Texture>("ui/pause");
        var (pixels, width, reach) = (picture.Pixels.ToArray(), picture.Width, picture.Height / 25);
        // Pixels whose top byte is not 255 get -1, which keeps them out of both the sign and its
        // surroundings.
        var light = pixels.Select(static pixel => pixel >> 24 == 255 ? Eyes.Luminance(Eyes.Light(Shape.Of(pixel))) : -1).ToArray();
        var white = 0.8f * light.Max();
        // Soft edges of the sign itself are among them, but not in the darkest quarter.
        var behind = Enumerable.Range(reach * width, light.Length - 2 * reach * width)
            .Where(i => light[i] >= 0 && light[i] < white && new[] { -reach, reach, -reach * width, reach * width }.Any(way => light[i + way] >= white))
            .Select(i => light[i]).Order().ToArray();
        var contrast = Eyes.Contrast(light.Where(one => one >= white).Average(), behind[behind.Length / 4]);
        Assert.True(contrast >= LeastContrast, $"{contrast:0.0}");
    }
}
