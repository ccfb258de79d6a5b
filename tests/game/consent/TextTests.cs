/*
 * Checks the lookup of texts by screen, element and language, first in the table itself and then
 * on a page that turns through the languages. The first two tests open a Player before they read
 * TextTable.Current, then take a text from For(screen, language) by its element name. The last
 * steps AgeText through its rotation and reads what the page shows.
 */
using Playhouse.Engine.Device;
using Playhouse.Game.Consent;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Consent;

public sealed class TextTests
{
    /// <summary>
    /// The comparison is exact, so the Korean case keeps its spaces at both ends. zh-Hans-HK
    /// expects the same simplified text as zh-CN, while zh-TW expects the traditional one.
    /// </summary>
    [Theory]
    [InlineData("age", "question", "sv-SE", "Vilket år är du född?")]
    [InlineData("age", "question", "lv", "WHAT YEAR WERE YOU BORN IN?")]
    [InlineData("age", "question", "hi-IN", "आपका जन्म किस वर्ष हुआ था?")]
    [InlineData("consent", "AcceptButton", "sv-SE", "I ACCEPT")]
    [InlineData("consent", "AcceptButton", "nb-NO", "JEG GODTAR")]
    [InlineData("settings", "wdPrivacyPolicy", "ko", " 개인 정보 취급 방침 ")]
    [InlineData("rating", "cancelButton", "fa-IR", "لغو")]
    [InlineData("rating", "cancelButton", "ko", "Cancel")]
    [InlineData("rating", "rateIt", "zh-CN", "给我评分")]
    [InlineData("rating", "rateIt", "zh-TW", "給我評分")]
    [InlineData("rating", "rateIt", "zh-Hans-HK", "给我评分")]
    [InlineData("consent", "AcceptedButton", "zh-HK", "已接受")]
    [InlineData("settings", "wdNo", "zh-TW", "否")]
    public void The_machines_language_chooses_the_text(string screen, string element, string tag, string text)
    {
        using var player = new Player("Texts");
        Assert.Equal(text, TextTable.Current.For(screen, Language.Of(new SystemLanguage(tag)))[element]);
    }

    [Fact]
    public void Every_language_has_every_element_and_names_the_company_where_English_does()
    {
        using var player = new Player("Texts");
        var table = TextTable.Current;
        foreach (var screen in (string[])["age", "consent", "settings", "rating", "stars"])
        {
            var english = table.For(screen, new("English"));
            // Sequences are compared in order, so each language must list the elements in the
            // order of English. The left-out key is dropped on this side only, so English must not
            // hold it.
            foreach (var texts in table.Languages(screen).Select(language => table.For(screen, new(language))))
                Assert.Equal(english.Select(Marks), texts.Where(static text => text.Key != "textNoRateIt").Select(Marks)); // which not all have
        }
        // The second argument outweighs the first: "hin" gives Hindi although the name says
        // German.
        Assert.Equal("ठीक", table.For("consent", new("German", "hin"))["OKButton"]);
        Assert.Empty(player.Run.Log.Errors);

        // Reduces a text to its key and two flags, so that wording may differ while placeholders
        // and colour may not.
        static (string, bool, bool) Marks(KeyValuePair<string, string> text) =>
            (text.Key, text.Value.Contains("{company}"), text.Value.Contains("<color=#ffff00ff>"));
    }

    [Fact]
    public void The_rotation_comes_round_through_Hindi()
    {
        using var player = new Player("PrePostAd");
        player.Run.Device.Language = new("en");
        player.Seconds(0.2);
        var seen = new List<string>();
        // Steps before it checks, since a check made while still at English would end the loop
        // with nothing seen.
        do
        {
            player.The<AgeText>().setLanguage();
            seen.Add(player.Says("question"));
        }
        while (player.The<AgeText>().mylanguage != "English");
        Assert.Equal("IN WATTER JAAR IS JY GEBORE?", seen[0]);
        Assert.Contains("आपका जन्म किस वर्ष हुआ था?", seen);
    }
}
