using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Hub.Island;

/// <summary>The little stage on which the baby repeats what it hears, as at home.</summary>
static class TalkingStage
{
    const float Floor = 0.4f, SignHeight = 0.12f;

    /// <param name="ear">The baby speaks through the camera of its page.</param>
    public static SceneObject Make(out SceneObject ear)
    {
        var baby = Baby.Make(BabyMoves.AtHome, talksBack: true);
        baby.Position = new(0, Floor, 0);
        var touch = new BabyTouch();
        baby.Components.Add(new RudozevBehaviours { actionsAnimationsNumber = BabyActs.Everyday });
        baby.Components.Add(touch);
        var stage = new SceneObject("Talk") { Children = { baby, TouchSparks.Make(new() { Baby = touch }), ListeningSign.Make(SignHeight) } };
        ear = IslandScene.Watch(stage, new(0, 2.5f, -6.4f), down: 5, view: 36, most: 8);
        ear.Name = "Main Camera";
        ear.Get<CameraInteraction>().sensivity = 10; // whoever strokes the baby keeps it in view
        ear.Components.Add(new AudioSource());
        return stage;
    }
}
