/*
 * Checks that preferences survive from one opening of a folder to the next, and what becomes of
 * them when the file is damaged, edited or cannot be written. Most tests write in one Preferences,
 * dispose it so that changes reach the disk, and open another on the same folder. Messages go into
 * a shared list, whose count shows that a trouble is told once and that a good file causes none.
 * The lock on the folder is tested here too.
 */
using System.Globalization;
using System.Text;
using System.Text.Json;
using Playhouse.Engine;
using Playhouse.Engine.Storage;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Storage;

public sealed class PreferencesTests : InFolder
{
    readonly List<string> lines = [];

    Preferences Open() => new(folder, new Log(lines.Add));

    string Main => Path.Combine(folder, "preferences.json");

    [Fact]
    public void Values_outlive_the_run_whatever_the_system_speaks()
    {
        var before = Thread.CurrentThread.CurrentCulture;
        var german = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        german.NumberFormat.NumberDecimalSeparator = ",";
        // With a decimal comma in force, numbers written or read by the thread's culture would
        // break the JSON or change their value. The finally block puts the old culture back for
        // whatever runs on this thread next.
        Thread.CurrentThread.CurrentCulture = german;
        try
        {
            using (var prefs = Open())
            {
                prefs.SetInt("stars", int.MaxValue);
                prefs.SetFloat("gravity", -9.81f);
                prefs.SetFloat("tiny", 1.2345679e-30f);
                // The text ends in half a surrogate pair, which UTF-8 cannot hold, so only the
                // part before it is compared later.
                prefs.SetText("name", "Ünï \"kö\" 👶 \ud83d");
                prefs.SetInt("game_a", 1);
                prefs.SetInt("game_b", 2);
                prefs.SetInt("other", 3);
                // Deletes by the start of the name, so both games' values go at once.
                prefs.DeleteAll("game_");
                prefs.Delete("other");
            }
            using var again = Open();
            Assert.Equal(int.MaxValue, again.GetInt("stars"));
            // Compared without tolerance: the file must keep enough digits to give back the very
            // same float.
            Assert.Equal(-9.81f, again.GetFloat("gravity"));
            Assert.Equal(1.2345679e-30f, again.GetFloat("tiny"));
            Assert.StartsWith("Ünï \"kö\" 👶 ", again.GetText("name"));
            Assert.False(again.Has("game_a") || again.Has("game_b") || again.Has("other"));
            Assert.Empty(lines);
        }
        finally
        {
            Thread.CurrentThread.CurrentCulture = before;
        }
    }

    [Fact]
    public void A_number_is_read_as_whole_or_fraction_and_never_as_text()
    {
        using var prefs = new Preferences(null, new Log(null));
        prefs.SetFloat("f", 2.9f);
        prefs.SetInt("i", -3);
        prefs.SetFloat("big", 1e20f);
        prefs.SetText("t", "7");
        // Fractions are cut towards zero, 2.9 to 2, and a number too large for an int stops at its
        // maximum.
        Assert.Equal((2, -3f, int.MaxValue), (prefs.GetInt("f"), prefs.GetFloat("i"), prefs.GetInt("big")));
        // A value of the wrong kind counts as absent and gives the fallback, even for the text
        // "7".
        Assert.Equal((5, 5f, "none"), (prefs.GetInt("t", 5), prefs.GetFloat("absent", 5), prefs.GetText("i", "none")));
    }

    [Fact]
    public void A_change_reaches_the_disk_without_being_asked()
    {
        const int longest = 30_000; // milliseconds: this machine may have much else to do
        using var prefs = Open();
        prefs.SetInt("a", 1);
        // Neither Save nor Dispose has been called yet, so the file must come from a write that
        // starts by itself.
        Assert.True(SpinWait.SpinUntil(() => File.Exists(Main), longest));
        prefs.SetInt("a", 2);
        prefs.Save();
        // Save may return before the file is written, so this waits for the new value.
        Assert.True(SpinWait.SpinUntil(() => File.ReadAllText(Main).Contains('2'), longest));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{\"stars\": 3, \"na")]
    [InlineData("[1, 2]")]
    public void A_damaged_file_is_set_aside_and_the_game_goes_on(string damage)
    {
        // The second round finds a damaged file already set aside and must take the next number,
        // not overwrite it.
        for (var round = 1; round <= 2; round++)
        {
            File.WriteAllText(Main, damage);
            using (var prefs = Open())
            {
                Assert.Equal(0, prefs.GetInt("stars"));
                prefs.SetInt("stars", 1);
            }
            Assert.Equal(damage, File.ReadAllText(Path.Combine(folder, $"preferences.damaged-{round}.json")));
            Assert.Equal(round, lines.Count);
            // Parse throws unless the newly written file is whole JSON.
            JsonDocument.Parse(File.ReadAllText(Main)).Dispose();
        }
    }

    [Fact]
    public void A_file_changed_by_hand_is_read()
    {
        // A byte order mark, a comment and a trailing comma: strict JSON allows none of them.
        File.WriteAllText(Main, "{ \"stars\": 3, // enough\n \"name\": \"Zoë\", }", new UTF8Encoding(encoderShouldEmitUTF8Identifier: true));
        using var prefs = Open();
        Assert.Equal((3, "Zoë"), (prefs.GetInt("stars"), prefs.GetText("name")));
    }

    [Theory]
    [InlineData("1e999")]
    [InlineData("-1e60")]
    [InlineData("true")]
    [InlineData("null")]
    [InlineData("{\"a\": [1]}")]
    [InlineData("\"\\ud83d\"")]
    public void A_bad_value_goes_and_all_others_stay(string bad)
    {
        // The value goes in unquoted, as raw JSON. 1e999 is beyond a double, while -1e60 fits a
        // double but not a float.
        File.WriteAllText(Main, $$"""{"stars": 3, "hiscore": {{bad}}, "name": "Bo"}""");
        using (var prefs = Open())
        {
            Assert.False(prefs.Has("hiscore"));
            prefs.SetInt("level", 2);
        }
        using var again = Open();
        Assert.Equal((3, "Bo", 2), (again.GetInt("stars"), again.GetText("name"), again.GetInt("level")));
        // The list covers both openings, so the second found nothing to complain of: the bad value
        // was gone from the file.
        Assert.Contains("hiscore", Assert.Single(lines));
    }

    [Fact]
    public void A_data_folder_serves_one_running_copy_at_a_time()
    {
        using (var first = FolderLock.Take(folder))
        {
            Assert.NotNull(first);
            // A folder that is taken gives null, which callers must tell apart from one that
            // cannot be written.
            Assert.Null(FolderLock.Take(folder));
        }
        using var next = FolderLock.Take(folder);
        Assert.NotNull(next);

        File.WriteAllText(Main, "{}");
        // No folder can be made below a file. This still gives a lock, but one that says it cannot
        // write.
        using var nowhere = FolderLock.Take(Path.Combine(Main, "below a file"));
        Assert.Equal((true, false), (next!.CanWrite, nowhere?.CanWrite));
    }

    [Fact]
    public void A_disk_that_refuses_is_reported_once_and_stops_nothing()
    {
        // A folder of this name stands where the new file would be written first, so saving fails.
        Directory.CreateDirectory(Main + ".new");
        using (var prefs = Open())
        {
            prefs.SetInt("a", 1);
            prefs.Save();
            Assert.True(SpinWait.SpinUntil(() => lines.Count > 0 && !prefs.AreKept, 30_000));
            Assert.Equal(1, prefs.GetInt("a"));
            // With the obstacle gone, disposing writes the value that was kept in memory.
            Directory.Delete(Main + ".new");
        }
        Assert.Single(lines);
        using var again = Open();
        Assert.Equal(1, again.GetInt("a"));
    }
}
