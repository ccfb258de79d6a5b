/*
 * Turns drawn text into level profiles. Entries cuts a file into levels; Read takes one of them,
 * gives its first line word by word to ReadValue and the rest to ReadCells. Cell marks go straight
 * into the profile's layers, but teleports and springs are collected first, because OpenColumns
 * rewrites the generators and sugar exits of the whole board before they are applied. Whatever
 * cannot be understood ends in a FormatException, so no half-read profile is returned.
 */
using System.Globalization;

namespace Playhouse.Game.Games.Match3;

/// <summary>Reads levels as they are drawn in content/levels/match3; the README there explains the marks.</summary>
public static class LevelText
{
    const string ColorMarks = "ABCDEF";

    /// <summary>The levels of a file, each still as its text. Empty lines part them.</summary>
    public static string[] Entries(string file) =>
        file.ReplaceLineEndings("\n").Split("\n\n", StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);

    /// <exception cref="FormatException">The text is no level that can be played.</exception>
    public static LevelProfile Read(string entry)
    {
        // Blank lines are already gone when line[0] is read, so the test for a remark always has a
        // character to look at.
        var lines = entry.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Where(static line => line[0] != '#').ToArray();
        if (lines.Length is < 2 or > LevelProfile.maxSize + 1) throw new FormatException("A level is a line of values and 1 to 12 rows.");
        var profile = new LevelProfile { height = lines.Length - 1 };
        foreach (var word in lines[0].Split(' ', StringSplitOptions.RemoveEmptyEntries)) ReadValue(profile, word);
        ReadCells(profile, lines[1..]);
        return profile;
    }

    /// <summary>
    /// A word is a name with numbers after it: "collect=10,0,5" becomes "collect" and [10, 0, 5].
    /// The list patterns check count and range together, so a right name with wrong numbers falls
    /// through to the exception.
    /// </summary>
    static void ReadValue(LevelProfile profile, string word)
    {
        var parts = word.Split('=', ',');
        switch (parts[0], parts[1..].Select(Number).ToArray())
        {
            case ("score", []): profile.target = FieldTarget.Score; break;
            case ("jelly", []): profile.target = FieldTarget.Jelly; break;
            case ("blocks", []): profile.target = FieldTarget.Block; break;
            case ("sugar", [> 0 and var cubes]): (profile.target, profile.targetSugarDropsCount) = (FieldTarget.SugarDrop, cubes); break;
            case ("collect", { Length: > 0 and <= LevelProfile.Colors } counts):
                profile.target = FieldTarget.Color;
                // Colours that the word leaves out keep their target of 0.
                for (var i = 0; i < counts.Length; i++) profile.SetTargetCount(i, counts[i]);
                break;
            case ("colours", [> 0 and <= LevelProfile.Colors and var colors]): profile.chipCount = colors; break;
            // Number lets no minus through, so this is 0 to 99, and 15 becomes a chance of 0.15.
            case ("stones", [< 100 and var percent]): profile.stonePortion = percent / 100f; break;
            case ("moves", [> 0 and var moves]): (profile.limitation, profile.moveCount) = (Limitation.Moves, moves); break;
            case ("seconds", [> 0 and var seconds]): (profile.limitation, profile.duraction) = (Limitation.Time, seconds); break;
            // Equal scores are allowed, falling ones are not.
            case ("stars", [> 0 and var first, var second, var third]) when first <= second && second <= third:
                (profile.firstStarScore, profile.secondStarScore, profile.thirdStarScore) = (first, second, third);
                break;
            default: throw new FormatException($"\"{word}\" means nothing in a level.");
        }
    }

    /// <summary>
    /// NumberStyles.None takes digits only: signs, spaces, empty text and numbers too large for an
    /// int all fail.
    /// </summary>
    static int Number(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : throw new FormatException($"\"{text}\" is no number.");

    static void ReadCells(LevelProfile profile, string[] rows)
    {
        List<(int X, int Row)> entries = [], exits = [], springs = [];
        for (var row = 0; row < rows.Length; row++)
        {
            // Starts before the first cell, so that an addition with no cell to its left is
            // refused below.
            var x = -1;
            foreach (var mark in rows[row])
            {
                // Additions belong to the cell just read and take no column of their own: in "A|B"
                // the wall goes to column 0 and B stands in column 1.
                var isAddition = "|_<>v".Contains(mark);
                if (!isAddition) x++;
                if (x is < 0 or >= LevelProfile.maxSize) throw new FormatException($"Row {row + 1} has no cell for \"{mark}\".");
                if (mark == '>') entries.Add((x, row));
                else if (mark == '<') exits.Add((x, row));
                else if (mark == 'v') springs.Add((x, row));
                else ReadMark(profile, x, row, mark);
            }
            // The first row sets the width, and each later one must match it.
            if (row > 0 && x + 1 != profile.width) throw new FormatException($"Row {row + 1} is not as long as the first.");
            profile.width = x + 1;
        }
        // Zip would silently drop the surplus of the longer list, so the counts are compared
        // before it. Entries and exits pair up in reading order: the first '>' leads to the first
        // '<', wherever they stand.
        if (entries.Count != exits.Count) throw new FormatException("Each teleport needs a way in and a way out.");
        // Must come after all marks, since it looks at the missing cells, and before the springs
        // and teleports, whose settings it would overwrite.
        OpenColumns(profile);
        foreach (var (x, row) in springs) profile.SetGenerator(x, row, true);
        foreach (var (entry, exit) in entries.Zip(exits))
        {
            // The added one keeps 0 free for "no teleport". An exit in column 1 of row 1 has index
            // 13 and is stored as 14.
            profile.SetTeleport(entry.X, entry.Row, LevelProfile.Index(exit.X, exit.Row) + 1);
            // A chip at the entry is sent on, so sugar does not leave there; the exit is filled by
            // the teleport and makes no chips, even if it is marked as a spring too.
            profile.SetSugarDrop(entry.X, entry.Row, false);
            profile.SetGenerator(exit.X, exit.Row, false);
        }
    }

    /// <summary>
    /// Sets only the layers that its mark names; the others keep the profile's defaults. That is
    /// why '.' has nothing to do, and why a wall can be added to a cell that already holds
    /// something.
    /// </summary>
    static void ReadMark(LevelProfile profile, int x, int row, char mark)
    {
        switch (mark)
        {
            case '.': break;
            case '-': profile.SetSlot(x, row, false); break;
            case '0': profile.SetChip(x, row, LevelProfile.NoChip); break;
            // 'A' gives 1 and 'F' gives 6, as 0 already stands for any chip.
            case >= 'A' and <= 'F': profile.SetChip(x, row, ColorMarks.IndexOf(mark) + 1); break;
            case 's': profile.SetChip(x, row, LevelProfile.Stone); break;
            case 'j' or 'J': profile.SetJelly(x, row, mark == 'j' ? 1 : 2); break;
            case >= '1' and <= '3': profile.SetBlock(x, row, mark - '0'); break;
            case 'w': profile.SetBlock(x, row, LevelProfile.Weed); break;
            case 'b': profile.SetBlock(x, row, LevelProfile.Branch); break;
            // One character for two layers: jelly beneath a block of one layer, or beneath a
            // branch.
            case 'k' or 'h':
                profile.SetJelly(x, row, 1);
                profile.SetBlock(x, row, mark == 'k' ? 1 : LevelProfile.Branch);
                break;
            case '*': profile.SetPowerup(x, row, LevelProfile.SimpleBomb); break;
            case '+': profile.SetPowerup(x, row, LevelProfile.CrossBomb); break;
            case '@': profile.SetPowerup(x, row, LevelProfile.ColorBomb); break;
            case '|': profile.SetWallV(x, row, true); break;
            case '_': profile.SetWallH(x, row, true); break;
            default: throw new FormatException($"\"{mark}\" is no mark of a cell.");
        }
    }

    /// <summary>Chips come in wherever there is no cell above, and sugar leaves wherever there is none below.</summary>
    static void OpenColumns(LevelProfile profile)
    {
        for (var row = 0; row < profile.height; row++)
            for (var x = 0; x < profile.width; x++)
            {
                // The edge is tested first, because GetSlot throws for row -1.
                profile.SetGenerator(x, row, row == 0 || !profile.GetSlot(x, row - 1));
                // Below the last row the layer still holds its default of true, or ends at row 12,
                // where GetSlot would throw; so the edge must be tested here as well.
                profile.SetSugarDrop(x, row, row == profile.height - 1 || !profile.GetSlot(x, row + 1));
            }
    }
}
