/*
 * Checks links, the installation's id, language codes and the network state. The tests supply the
 * data folder, locale string, clock or connection themselves, so the results do not hang on the
 * machine's own language or network.
 */
using Playhouse.Engine;
using Playhouse.Engine.Device;

namespace Playhouse.Tests.Device;

public sealed class MachineTests
{
    [Theory]
    [InlineData("https://example.org/a?b=c", "https://example.org/a?b=c")]
    [InlineData("market://details?id=com.example.app", "https://store.example/app/com.example.app")]
    [InlineData("market://search?q=x", null)]
    [InlineData("file:///etc/passwd", null)]
    [InlineData("javascript:alert(1)", null)]
    [InlineData("/bin/sh", null)]
    [InlineData("", null)]
    public void Only_web_pages_are_opened(string asked, string? opened)
    {
        using var run = new Run(new());
        run.Device.StorePage = "https://store.example/app/";
        Assert.Equal(opened != null, run.Device.OpenLink(asked));
        // Links are recorded here, not opened in a browser. Null means that nothing went out, and
        // more than one link would throw. A store link with an id becomes StorePage followed by
        // that id.
        Assert.Equal(opened, ((RecordedLinks)run.Device.Links).Opened.SingleOrDefault()?.AbsoluteUri);
    }

    [Fact]
    public void The_installation_keeps_its_id_even_when_all_preferences_go()
    {
        var folder = Directory.CreateTempSubdirectory("playhouse").FullName;
        string id;
        using (var run = new Run(new() { DataFolder = folder }))
        {
            id = run.Device.Id;
            run.Prefs.DeleteAll();
        }
        using (var run = new Run(new() { DataFolder = folder })) Assert.Equal(id, run.Device.Id);
        Directory.Delete(folder, recursive: true);
        // The id lives in the data folder but apart from the preferences, so only deleting the
        // folder brings a new one. This run creates the folder again, hence the second delete.
        using (var run = new Run(new() { DataFolder = folder })) Assert.NotEqual(id, run.Device.Id);
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData("de-AT", "de", "deu", "German")]
    [InlineData("hi-IN", "hi", "hin", "Hindi")]
    [InlineData("fa", "fa", "fas", "Persian")]
    [InlineData("nb_NO.UTF-8", "nb", "nob", "Norwegian")]
    [InlineData("zh_HK", "zh", "zho", "ChineseTraditional")]
    [InlineData("tlh", "tlh", "tlh", "tlh")]
    [InlineData("C.UTF-8", "en", "eng", "English")]
    [InlineData("", "en", "eng", "English")]
    public void Languages_have_their_codes(string system, string two, string three, string name)
    {
        // Region and encoding are left out of the codes, though the region can decide the name, as
        // in zh_HK. An unknown code stands for itself, and "C" or nothing means English.
        var language = new SystemLanguage(system);
        Assert.Equal((two, three, name), (language.Short, language.Long, language.Name));
    }

    [Fact]
    public void A_question_after_a_while_tells_how_the_line_is_now()
    {
        var (seconds, isUp) = (0.0, false);
        var time = new Time(() => seconds);
        var network = new Network(time, () => isUp) { Patience = TimeSpan.FromMinutes(1) };
        Assert.False(network.IsOnline);
        (seconds, isUp) = (2, true);
        time.Advance();
        // Two seconds are far less than the minute of Patience, so a new answer must not need that
        // minute to pass.
        Assert.True(network.IsOnline);
    }
}
