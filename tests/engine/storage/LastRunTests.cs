/*
 * Checks that the run's log file starts afresh, hides the home folder's path and stays small, and
 * that content texts come with plain line feeds. Files in the test's own folder are written and
 * read back.
 */
using Playhouse.Engine;
using Playhouse.Engine.Content;
using Playhouse.Engine.Storage;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Storage;

public sealed class LastRunTests : InFolder
{
    /// <summary>
    /// Read while the run is still open, so its lines must already be in the file.
    /// </summary>
    string Text => File.ReadAllText(Path.Combine(folder, LastRun.FileName));

    [Fact]
    public void The_last_run_tells_what_happened_but_not_who_plays()
    {
        using (var first = new LastRun(folder)) first.Write("the first run");
        using var run = new LastRun(folder);
        run.Write($"error: {Environment.GetFolderPath(Environment.SpecialFolder.UserProfile)}/Playhouse is full");
        Assert.EndsWith("error: ~/Playhouse is full", Text.Trim());
        Assert.DoesNotContain("the first run", Text);
        // These would make over 2.2 million characters, so the file has to be limited while it is
        // written.
        for (var i = 0; i < 100_000; i++) run.Write("error: again and again");
        Assert.InRange(Text.Length, 1_000, 200_000);
    }

    [Fact]
    public void Data_files_read_the_same_with_the_line_ends_of_Windows()
    {
        File.WriteAllText(Path.Combine(folder, "levels.txt"), "1 2\r\n\r\n3\r\n");
        Assert.Equal("1 2\n\n3\n", new ContentStore(folder, new Log(null)).Text("levels.txt"));
    }
}
