using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Hub;

/// <summary>The baby as every page of the hub has it: dressed as the child left it, alive, its mouth moving to whatever "Main Camera" says.</summary>
public static class Baby
{
    /// <param name="moves">One of <see cref="BabyMoves"/>.</param>
    /// <param name="talksBack">It listens to the microphone.</param>
    public static SceneObject Make(StateMachine moves, bool talksBack = false)
    {
        var animator = new Animator(moves);
        var mouth = new MouthControl();
        var effects = new AudioSource();
        var coin = BabyCoin.Make();
        SceneObject baby = new("Baby")
        {
            Components =
            {
                new Model("baby"), animator, new BabyLife(), new Customizer(), new BehavioursHelper { effects = effects },
                new BabyCoin { Coin = coin }, mouth, new AudioToTalk { MouthHandler = mouth },
            },
            Children = { new("Effects") { Components = { effects } }, coin },
        };
        if (!talksBack) return baby;

        var voice = new AudioSource();
        baby.Components.Add(new Zelvora_RudozevScript { characterAnim = animator, voxOutput = voice });
        baby.Children.Add(new("Voice") { Components = { voice, new AudioToTalk { audioOutput = voice, MouthHandler = mouth } } });
        return baby;
    }
}
