using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.BasketBallName;

/// <summary>Runs onto the court when a round ends with a new best score, and cheers.</summary>
static class Crowd
{
    static readonly (int Kind, string Hat, float X, float Z)[] friends =
        [(0, "", -2.1f, 1.6f), (1, "party_hat", -3.7f, 0.5f), (2, "", -3.5f, 2.9f), (2, "party_hat", 1.9f, 3.4f), (0, "crown", 5.3f, 1.9f)];

    public static SceneObject Make()
    {
        var crowd = new SceneObject("Crowd") { Active = false, Components = { new PlaySound("effects/cheer"), new PlaySound("effects/clap", 1.6f) } };
        foreach (var (kind, hat, x, z) in friends)
            crowd.Children.Add(new(ToyAnimal.Kinds[kind])
            {
                Position = new(x, 0, z), Turn = new(0, 180 + 7 * x, 0), Scale = new(0.95f),
                Components = { new ClipPlayer(), new Cheers(0.06f * MathF.Abs(x)) },
                Children = { ToyAnimal.Make(kind, hat), RoundShadow.Make() },
            });
        return crowd;
    }

    /// <param name="delay">Seconds.</param>
    sealed class Cheers(float delay) : Component
    {
        protected override void SwitchedOn()
        {
            var player = Get<ClipPlayer>();
            player.Speed = 1.2f - delay;
            player.Play(AnimalMoves.Spawn);
            player.Queue(AnimalMoves.Wave, fade: 0.1f, loops: true);
        }
    }
}
