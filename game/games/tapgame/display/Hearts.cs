/*
 * Builds one row of hearts for each number of lives from 0 to 3 and hands them to killer_csharp as
 * lives0 to lives3. Only the full row starts active; every other row carries an extra heart whose
 * clip plays the loss.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>A row of hearts for each number of lives. When a row is shown, the heart that was just lost jumps off it and falls.</summary>
static class Hearts
{
    const int Lives = 3;
    const float Size = 88, Step = 88;

    static readonly MotionClip falls = new("Falls")
    {
        Curves =
        {
            { Property.Scale, (0, Vector3.One), (0.12f, new Vector3(1.6f)), (0.7f, new Vector3(0.01f), Ease.InBack) },
            { Property.Y, (0, 0), (0.7f, 110, Ease.InBack) },
            { Property.Spin, (0, 0), (0.7f, 60) },
        },
    };

    public static SceneObject[] Make(killer_csharp killer)
    {
        // The index of a row is its number of lives. The four fields below need four rows, so
        // Lives cannot change alone.
        SceneObject[] rows = [.. Enumerable.Range(0, Lives + 1).Select(Row)];
        (killer.lives0, killer.lives1, killer.lives2, killer.lives3) = (rows[0], rows[1], rows[2], rows[3]);
        return rows;
    }

    /// <summary>
    /// Row 1, for example, has heart 0 white, hearts 1 and 2 faded, and a white falling heart over
    /// place 1, the one just lost.
    /// </summary>
    static SceneObject Row(int lives)
    {
        var row = new SceneObject($"lives{lives}") { Active = lives == Lives };
        for (var i = 0; i < Lives; i++) row.Children.Add(Heart(i, i < lives ? Color.White : new Color(0x806060).Fade(0.2f)));
        if (lives == Lives) return row;
        var lost = Heart(lives, Color.White);
        lost.Components.Add(new ClipPlayer(falls));
        row.Children.Add(lost);
        return row;
    }

    /// <summary>
    /// Places 0, 1 and 2 lie at -88, 0 and 88; taking away 1 centres a row of three only.
    /// </summary>
    static SceneObject Heart(int number, Color tint) => new("Heart")
    {
        Components = { new Place(Anchor.Center, Size, Size, (number - 1) * Step), new Image("ui/heart") { Tint = tint } },
    };
}
