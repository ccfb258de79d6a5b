/*
 * Defines which panels make up each page and builds them all at once, under one UIServer. Panel
 * equips an object with the group, clip player and CPanel that show and hide it, and Popup does so
 * with the pop-up clips. The UIServer gets the table, and pages are then changed by name, so a
 * panel's object and its entry in the table must agree.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>The table of pages, and the panels that they are made of.</summary>
static class Pages
{
    /// <summary>"Running" lets game time run: the pause page and the limit pages do without it.</summary>
    static readonly Page[] table =
    [
        new("LevelList", "LevelList", "Running"),
        new("LevelSelectedPopup", "LevelSelectedPopup", "?LevelList", "Companion", "Running"),
        new("Field", "Field", "Companion", "Running"),
        new("Pause", "Pause", "Field", "Companion"),
        new("NoMoreMoves", "NoMoreMoves", "Field", "Companion"),
        new("NoMoreTime", "NoMoreTime", "Field", "Companion"),
        new("YouWin", "YouWin", "Companion", "Running"),
        new("LastYouWin", "LastYouWin", "Companion", "Running"),
        new("YouLose", "YouLose", "Companion", "Running"),
    ];

    public static SceneObject Make(Skin skin, Pictures pictures)
    {
        var popups = new Popups(skin, pictures);
        var map = Panel(LevelMap.Make(skin, pictures), PanelClips.FadeIn, PanelClips.FadeOut);
        var start = Popup(popups.Start());
        // Must follow Panel, which switches the map off. Being on already, the map ignores its
        // first SetActive(true) and appears without a fade.
        map.Active = true; // its buttons make themselves known when they wake
        // The pop-up is still switched off here, so its play button is found only with
        // alsoInactive.
        var directStart = new VuvedArereGogoGameDirectly
        {
            levelButtons = [.. map.AllBelow<LevelButton>(alsoInactive: true)],
            sLevelButton = start.GetBelow<StarLevelButton>(alsoInactive: true),
            DisbaleObject = [start.Child("Card/Back")],
        };
        // "Running" must stay below the UIServer, since GamePauseObject looks upwards for it to
        // stop and start time. Its CPanel has no clips and so switches at once.
        return new("Pages")
        {
            Components = { new UIServer("LevelList", table), directStart },
            Children =
            {
                new("Running") { Components = { new CPanel(), new GamePauseObject() } },
                Panel(Companion.Make(skin, pictures), PanelClips.Rise, PanelClips.Sink),
                new("Interface")
                {
                    Components = { new Canvas() },
                    Children =
                    {
                        Panel(PlayDisplay.Make(skin, pictures), PanelClips.SlideIn, PanelClips.FadeOut),
                        map,
                        start,
                        Popup(popups.Pause()),
                        Popup(popups.NoMore(Limitation.Moves)),
                        Popup(popups.NoMore(Limitation.Time)),
                        Popup(popups.Win(isLast: false)),
                        Popup(popups.Win(isLast: true)),
                        Popup(popups.Lose()),
                    },
                },
            },
        };
    }

    static SceneObject Popup(SceneObject item) => Panel(item, PanelClips.PopIn, PanelClips.PopOut);

    static SceneObject Panel(SceneObject item, MotionClip show, MotionClip hide)
    {
        // Starts switched off, because CPanel skips a call that asks for the state the object is
        // already in, and the clip would not play.
        item.Active = false;
        item.Components.Add(new Group());
        // Pages without "Running" stop game time. A clip bound to it would never end there,
        // MovingPanels would stay above zero, and no page could change.
        item.Components.Add(new ClipPlayer { RealTime = true });
        // Plays its clips through the ClipPlayer on the same object, so the two belong together.
        item.Components.Add(new CPanel(show, hide));
        return item;
    }
}
