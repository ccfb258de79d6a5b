/*
 * Builds the object tree of a match-three game from a skin. Objects makes the pictures and the
 * camera first and hands them to the parts that share them, while the assistants find one another
 * later through their static main. The AudioSource sits on the same object as AudioAssistant,
 * which looks for it there.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Match3;

/// <summary>Map, pop-ups and board in one scene. Both games are this scene in two skins.</summary>
public sealed class Match3Scene(Skin skin) : Scene
{
    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        // Made once and passed on, so the scenery, templates, effects and pages draw from one
        // loaded set.
        var pictures = new Pictures(skin);
        var camera = new Camera { Flat = true, Background = skin.Sky };
        return
        [
            new("Main Camera") { Components = { camera, new FieldCamera() } },
            Scenery.Sky(skin, pictures),
            Scenery.Land(skin, camera),
            new("Controller") { Components = { new ZelvoraController(), new FillsWindow() } },
            new("Audio") { Components = { new AudioSource(), new AudioAssistant(skin), new SoundSwitches(skin.Music, effects: null) { Fade = 1 } } },
            new("Content") { Components = { new ContentAssistant(Templates.Of(skin, pictures)) } },
            new("Game")
            {
                Components =
                {
                    new ControlAssistant(camera, skin), new FieldAssistant(skin), new SessionAssistant(skin),
                    new BoardEffects(skin, pictures), new DrawLesson(() => Swaps.Example(skin), () => Swaps.MadeIn(skin)),
                },
            },
            Pages.Make(skin, pictures),
        ];
    }
}
