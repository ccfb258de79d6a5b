/*
 * Gives tests a Run with light scenes, most of them holding only a controller, so that ways
 * between scenes can be tried without whole games. Open loads the first scene and updates once
 * before it places the further objects, so that they join a scene that is already there. Tests
 * then move time on with Play.
 */
using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Frame;

/// <summary>A small house: hub pages, two games that can be left, and a scene that cannot be built.</summary>
static class House
{
    public const string GameFolder = "Games/_Zelvora Game Package/";

    public static Run Open(string first = "Page_Games", params SceneObject[] more)
    {
        // Indices follow the order of adding: PrePostAd 0, Page_Games 1, Broken 9. The side bar
        // test relies on Page_Games being 1.
        var index = 0;
        var scenes = new SceneList();
        scenes.Add("PrePostAd", index++, "PrePostAd", static () => new Playhouse.Game.Ads.PrePostAd());
        foreach (var page in (string[])["Page_Games", "Page_Main", "Page_Dancing", "Page_SoundBoard", "Page_SBoard", "Island"])
            scenes.Add(page, index++, "Hub/" + page, static () => new TestScene(static () => [Controller()]));
        scenes.Add("Pairs", index++, GameFolder + "Pairs", static () => new TestScene(static () => [Controller()]));
        scenes.Add("2048", index++, "Games/2048", static () => new TestScene(static () => [Controller()]));
        scenes.Add("Broken", index, "Games/Broken", static () => new TestScene(static () => throw new InvalidOperationException("broken")));
        var run = new Run(new() { Scenes = scenes });
        run.Scenes.Load(first);
        run.Update();
        foreach (var item in more) run.Scenes.Place(item);
        return run;
    }

    public static void Play(this Run run, double seconds)
    {
        // Sixty updates make a second, and a started one counts whole: 0.01 seconds give 0.6 and
        // so one update.
        for (var i = 0; i < seconds * 60; i++) run.Update();
    }

    public static string At(this Run run) => run.Scenes.Active.Name;

    public static SceneObject Controller() => new("Controller") { Components = { new ZelvoraController() } };
}
