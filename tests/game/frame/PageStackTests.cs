/*
 * Checks a PageStack of four pages, each with one panel that bears its name. Setting Page takes
 * effect with the next update, and Back or the Escape key leads to the page passed before, or from
 * the first page out to the hub. The stack runs in Pairs, a game scene, so that leaving it can be
 * seen as a change to Page_Games.
 */
using Playhouse.Engine;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Tests.Frame;

public sealed class PageStackTests
{
    readonly List<Page> opened = [];
    readonly PageStack<Page> pages;
    readonly Run run;

    public PageStackTests()
    {
        SceneObject[] panels = [.. Enum.GetNames<Page>().Select(static name => new SceneObject(name))];
        pages = new(page => [panels[(int)page]]) { Opened = opened.Add };
        run = House.Open("Pairs", [.. panels, new("Pages") { Components = { pages } }]);
    }

    public enum Page { Menu, Sizes, Play, End }

    [Fact]
    public void A_page_opens_after_the_update_and_the_way_back_leads_over_those_that_were_passed()
    {
        pages.Page = Page.Sizes;
        Expect(Page.Menu);
        Go(Page.Sizes);
        Go(Page.End);
        Go(Page.Sizes); // lower than the last: a step back
        PressBack();
        Expect(Page.Menu);
        // Sizes stands here once: going back to it by setting Page is not reported, while going
        // back to Menu by key is.
        Assert.Equal([Page.Menu, Page.Sizes, Page.End, Page.Menu], opened);
        PressBack();
        run.Play(3);
        Assert.Equal("Page_Games", run.At());
    }

    [Theory]
    [InlineData(Page.End, Page.Sizes)]
    [InlineData(Page.Sizes, Page.Menu)]
    public void Who_goes_on_and_back_in_one_update_is_led_to_the_page_before(Page set, Page then)
    {
        Go(Page.Sizes);
        if (set == Page.Sizes) Go(Page.End);
        // Back counts from the page just set, though it never opened: End then Back gives Sizes,
        // Sizes then Back gives Menu.
        pages.Page = set;
        pages.Back();
        run.Update();
        Expect(then);
        PressBack();
        run.Play(3);
        Assert.Equal(then == Page.Menu ? "Page_Games" : "Pairs", run.At());
    }

    void Go(Page page)
    {
        pages.Page = page;
        run.Update();
        Expect(page);
    }

    /// <summary>
    /// Exactly one panel may be found, so a page left open beside the right one fails too.
    /// </summary>
    void Expect(Page page) => Assert.Equal(page.ToString(), Assert.Single(Enum.GetNames<Page>(), name => run.Scenes.Find(name) != null));

    void PressBack()
    {
        run.Input.PressKey(Key.Escape);
        run.Input.ReleaseKey(Key.Escape);
        run.Update();
    }
}
