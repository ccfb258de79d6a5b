using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.BasketBallName;

/// <summary>Friends who come to watch, one more with every change of the light, and all of them to a party.</summary>
/// <param name="party">It is on when a round ends with a new best score.</param>
sealed class Crowd(Moods moods, SceneObject party) : Component
{
    static readonly (int Kind, string Hat, float X, float Z)[] friends =
        [(0, "", -2.4f, 1.9f), (1, "party_hat", -3.7f, 0.5f), (2, "", -3.6f, 2.9f), (2, "party_hat", 1.9f, 3.4f), (0, "crown", 5.3f, 1.9f)];

    public static SceneObject Make(GoalArea goal, Moods moods, SceneObject party)
    {
        var crowd = new SceneObject("Crowd") { Components = { new Crowd(moods, party) } };
        foreach (var (kind, hat, x, z) in friends)
            crowd.Children.Add(new(ToyAnimal.Kinds[kind])
            {
                Active = false, Position = new(x, 0, z), Turn = new(0, 180 + 7 * x, 0), Scale = new(0.95f),
                Components = { new ClipPlayer(), new Cheers(goal, party, 0.06f * MathF.Abs(x)) },
                Children = { ToyAnimal.Make(kind, hat), RoundShadow.Make() },
            });
        return crowd;
    }

    public static SceneObject Party() =>
        new("Party") { Active = false, Components = { new PlaySound("effects/cheer"), new PlaySound("effects/clap", 1.6f) } };

    protected override void Update()
    {
        for (var i = 0; i < friends.Length; i++) Object.Children[i].Active = i < moods.Number || party.Active;
    }

    /// <summary>Waves once for a basket, and at a party all the time.</summary>
    /// <param name="delay">Seconds.</param>
    sealed class Cheers(GoalArea goal, SceneObject party, float delay) : Component
    {
        (int Score, bool Party) seen;

        protected override void SwitchedOn()
        {
            Get<ClipPlayer>().Speed = 1.2f - delay;
            Act(AnimalMoves.Spawn);
        }

        protected override void Update()
        {
            if (seen != (goal.score, party.Active)) Act(AnimalMoves.Wave);
        }

        void Act(MotionClip clip)
        {
            seen = (goal.score, party.Active);
            var player = Get<ClipPlayer>();
            player.Play(clip, fade: 0.1f);
            player.Queue(party.Active ? AnimalMoves.Wave : AnimalMoves.Rest, fade: 0.1f, loops: true);
        }
    }
}
