/*
 * Starts the lesson when the runner enters this trigger, by enabling the lesson's camera and
 * playing the clip that holds its events. Start finds all three by name, so the names must match
 * those in the scene; without the runner nothing happens, and a missing camera or clip is skipped.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A place on the road where the lesson begins: the camera of the lesson takes over.</summary>
public sealed class Tutorial : Component
{
    SceneObject? player;
    ClipPlayer? tutorialAnimation;
    Camera? tutorialCamera;

    protected override void Start()
    {
        player = Scenes.Find("CharacterControler");
        tutorialAnimation = Scenes.Find("cat_hand_tutorial")?.Find<ClipPlayer>();
        tutorialCamera = Scenes.Find("Tutorial Camera")?.Find<Camera>();
    }

    protected override void TriggerEntered(Collider other)
    {
        if (player == null || other.Object.Name != player.Name) return;
        if (tutorialCamera != null) tutorialCamera.Enabled = true;
        tutorialAnimation?.Play();
    }
}
