/*
 * Make builds the player's scene tree and stores its parts in the fields of the MyCharacter it is
 * given, which itself goes on the root as a component. Under the root hang the figure with the
 * baby and the rides, and beside it the feelers, the shadow and several effects. Ridden, Foot and
 * Side make the repeated parts. Rides and shoes start inactive, so other code has to switch on
 * what is in use.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The baby as a runner, with its feelers, all that it can ride, and the effects about it.</summary>
static class PlayerFigure
{
    const string Rides = "runner/rides", Small = "runner/pickups";
    /// <summary>
    /// Feet is the height of the figure's origin as seen from the root. Make lowers the figure by
    /// it and raises the root by as much, so the two uses belong together.
    /// </summary>
    const float Feet = -1, BabySize = 0.85f;
    const int Karts = 6, KartWheels = 4;

    public static SceneObject Make(MyCharacter player)
    {
        var baby = GuestBaby.Make(PlayerMoves.Baby, "baby/runner");
        baby.Scale = new(BabySize);
        baby.Turn = new(0, 180, 0);
        Characters.Dress(baby);
        baby.Components.Add(new CatAnimationEvent { myCharacter = player });
        // Am is the baby's own animator, not the one on BabyRoot or on the root; Contacts sends
        // "LeftHit" to it.
        player.Am = baby.Get<Animator>()!;

        player.BabyRoot = new("Baby Root") { Components = { new Animator(PlayerMoves.Leaning) }, Children = { baby } };
        // The missile hangs beside BabyRoot and so needs a Leaning animator of its own; bike, ball
        // and jet are children of BabyRoot and lean with it.
        player.Missile = Ridden("missile", 0.35f);
        player.Missile.Components.Add(new Animator(PlayerMoves.Leaning));
        player.Motor_Bike = Ridden("bike", 0);
        player.Motor_Bike.Components.Add(new Animator(PlayerMoves.Rolling("bike", 2)));
        player.JummperBall = Ridden("ball", 0.95f);
        player.JummperBall.Components.Add(new ClipPlayer(PlayerMoves.Ball) { Loops = true });
        player.Jet_Pack = Ridden("jet", 0);
        foreach (var ride in new[] { player.Motor_Bike, player.JummperBall, player.Jet_Pack }) player.BabyRoot.Children.Add(ride);

        player.KartSpawnPoint = new("Kart") { Components = { new Animator(PlayerMoves.Leaning) { Enabled = false } } };
        // Reads kart0 to kart5, so a model of each name must exist. If kartObject starts empty, an
        // index in it equals the number in the name.
        for (var i = 0; i < Karts; i++)
        {
            var kart = Ridden($"kart{i}", 0);
            kart.Components.Add(new Animator(PlayerMoves.Rolling(kart.Name, KartWheels)));
            player.kartObject.Add(kart);
            player.KartSpawnPoint.Children.Add(kart);
        }

        player.JumpBallShoue1 = Foot("Foot_L", player.JumpBallShoue11 = ModelTree.Read(Small, "shoe"));
        player.JumpBallShoue2 = Foot("Foot_R", player.JumpBallShoue22 = ModelTree.Read(Small, "shoe"));
        baby.Children.Add(player.JumpBallShoue1);
        baby.Children.Add(player.JumpBallShoue2);
        player.Shield = Effects.Bubble();
        player.MagnetObj = Effects.Magnet();
        player.BabyRoot.Children.Add(player.MagnetObj);
        player.CoinColotStar = [.. new[] { Palette.Yellow, Palette.Pink, Palette.Blue, Palette.Green }.Select(Effects.Sparkle)];
        player.WowEffect = [Effects.Wow("voice/wow", Palette.Yellow), Effects.Wow("voice/whee", Palette.Blue), Effects.Wow("voice/yay_0", Palette.Pink)];
        player.PuffPartical = Effects.ThiefPuff();
        // These three are only stored in fields here, not hung in the tree as the sparkles and the
        // puff are.
        player.GroundExploation = Effects.Dust("Dust", 26, 1.1f);
        player.JumpBallDestroyeEffect = Effects.Dust("Puff", 16, 0.8f);
        player.ShouePartical = Effects.Dust("Step", 4, 0.4f);

        // The trigger's front lies at 0.56 + 0.5 = 1.06, the solid capsule's at 0.5, so it meets
        // things ahead before the controller does. Capsule is this trigger, not the solid one.
        var capsule = new CapsuleCollider { Height = 2, Radius = 0.5f, Offset = new(0, 0, 0.56f), IsTrigger = true };
        player.Capsule = capsule;
        player.ForwardRayPoint = new("Ahead") { Position = new(0, -0.35f, 0.56f) };
        player.LeftCollider = Side("Left Side", -1, player);
        player.RightCollider = Side("Right Side", 1, player);

        var figure = new SceneObject("Figure")
        {
            Position = new(0, Feet, 0),
            Children = { player.BabyRoot, player.Missile, player.KartSpawnPoint },
        };
        // The root stands at 0.6 + 1 + 0.02 = 1.62 and the figure one lower at 0.62, which is 0.02
        // above the road.
        return new("CharacterControler")
        {
            Tag = Tags.Player,
            Layer = Layers.Player,
            Position = new(0, Street.Surface - Feet + 0.02f, Street.Start),
            Components =
            {
                new CapsuleCollider { Height = 2, Radius = 0.5f },
                new Body { Motion = Motion.Kinematic },
                new Walker(),
                new Animator(PlayerMoves.Hopping),
                player,
            },
            Children =
            {
                figure, RoundShadow.Make(Street.Surface),
                new("Front") { Tag = Tags.Player, Layer = Layers.Sensors, Components = { capsule, new BodyCollider { MyChar = player } } },
                player.LeftCollider, player.RightCollider, player.ForwardRayPoint,
                player.Shield,
                player.CoinColotStar,
                player.WowEffect, player.PuffPartical,
            },
        };
    }

    static SceneObject Ridden(string model, float height)
    {
        var made = ModelTree.Read(Rides, model);
        (made.Active, made.Position) = (false, new(0, height, 0));
        return made;
    }

    /// <summary>The point that moves with a foot, and the shoe on it.</summary>
    static SceneObject Foot(string bone, SceneObject shoe)
    {
        (shoe.Active, shoe.Position, shoe.Turn) = (false, new(0, -0.1f, 0), new(0, 180, 0));
        return new(bone) { Components = { new OnBone(bone) }, Children = { shoe } };
    }

    /// <summary>
    /// The sign of side does more than place the box: CharacterColliderScript reads the object's X
    /// to tell left from right. Centred at 0.8 and 0.6 wide, the box covers 0.5 to 1.1 and begins
    /// where the solid capsule ends.
    /// </summary>
    static SceneObject Side(string name, int side, MyCharacter player) => new(name)
    {
        Tag = Tags.Player,
        Layer = Layers.Sensors,
        Position = new(side * 0.8f, 0, 0.2f),
        Components = { new BoxCollider { Size = new(0.6f, 1.4f, 1.4f), IsTrigger = true }, new CharacterColliderScript { MyChar = player } },
    };
}
