using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Hub.Island;

/// <summary>The little stage on which the baby repeats what it hears, as at home.</summary>
static class TalkingStage
{
    const float Floor = 0.4f, SignHeight = 0.12f;

    public static SceneObject Make()
    {
        var baby = Baby.Make(BabyMoves.AtHome, talksBack: true);
        baby.Position = new(0, Floor, 0);
        var touch = new BabyTouch();
        baby.Components.Add(new RudozevBehaviours { actionsAnimationsNumber = BabyActs.Everyday });
        baby.Components.Add(touch);
        return new("Talk") { Children = { baby, TouchSparks.Make(new() { Baby = touch }), ListeningSign.Make(SignHeight) } };
    }

    /// <summary>The baby speaks through the camera of its page.</summary>
    public static SceneObject Ear()
    {
        var ear = IslandScene.Eye(36, sides: 10);
        (ear.Name, ear.Position, ear.Turn) = ("Main Camera", new(0, 2.5f, -6.4f), new(5, 0, 0));
        ear.Get<CameraInteraction>()!.sensivity = 10; // whoever strokes the baby keeps it in view
        ear.Components.Add(new AudioSource());
        return ear;
    }
}
