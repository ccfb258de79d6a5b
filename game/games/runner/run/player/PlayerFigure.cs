/*
 * Builds the player of a run as one tree of scene objects and hands back its MyCharacter. Make
 * first creates the baby and the MyCharacter, whose constructor creates the other parts; the Add
 * methods then fill the parts' properties with vehicles, shoes and effects, and Assemble hangs
 * these into the tree and adds the parts as components. The properties are the only link between
 * the steps, so BabyRoot has to be set before vehicles and powers are hung under it, and Assemble
 * has to come last.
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
    /// Feet is how far the figure hangs below the middle of the player. The player starts at
    /// Street.Surface + 1.02, so the figure's origin comes to lie 0.02 above the street.
    /// </summary>
    const float Feet = -1, BabySize = 0.85f;
    const int Karts = 6, KartWheels = 4;

    /// <param name="display">The screen of the run.</param>
    public static MyCharacter Make(GUIScript display)
    {
        var baby = GuestBaby.Make(PlayerMoves.Baby, "baby/runner");
        baby.Scale = new(BabySize);
        baby.Turn = new(0, 180, 0);
        Characters.Dress(baby);
        var player = new MyCharacter(display) { Am = baby.Get<Animator>() };
        // The run clip in PlayerMoves names LeftStep and RightStep of this component as its
        // events, so it sits beside the animator that plays the clip.
        baby.Components.Add(new CatAnimationEvent { Powers = player.Powers });
        // The lean sets the Turn of the object that carries it. On the baby itself it would
        // overwrite the half turn given above, hence a root of its own around the baby.
        player.Running.BabyRoot = new("Baby Root") { Components = { new Animator(PlayerMoves.Leaning) }, Children = { baby } };
        AddVehicles(player.Riding, player.Running.BabyRoot);
        AddKarts(player.Karting);
        AddPowers(player.Powers, baby, player.Running.BabyRoot);
        AddEffects(player);
        return Assemble(player);
    }

    static void AddVehicles(Riding riding, SceneObject root)
    {
        // Left out of the loop below: the missile hangs directly under the figure, beside the
        // baby's root, and so needs a leaning animator of its own. The other three lean with the
        // root.
        riding.Missile = Ridden("missile", 0.35f);
        riding.Missile.Components.Add(new Animator(PlayerMoves.Leaning));
        riding.Motor_Bike = Ridden("bike", 0);
        riding.Motor_Bike.Components.Add(new Animator(PlayerMoves.Rolling("bike", 2)));
        riding.JummperBall = Ridden("ball", 0.95f);
        riding.JummperBall.Components.Add(new ClipPlayer(PlayerMoves.Ball) { Loops = true });
        riding.Jet_Pack = Ridden("jet", 0);
        foreach (var ride in new[] { riding.Motor_Bike, riding.JummperBall, riding.Jet_Pack }) root.Children.Add(ride);
    }

    static void AddKarts(Karting karting)
    {
        // Leaning is off until a ride begins: KartAction enables this animator and StopKart
        // disables it again.
        karting.KartSpawnPoint = new("Kart") { Components = { new Animator(PlayerMoves.Leaning) { Enabled = false } } };
        for (var i = 0; i < Karts; i++)
        {
            var kart = Ridden($"kart{i}", 0);
            kart.Components.Add(new Animator(PlayerMoves.Rolling(kart.Name, KartWheels)));
            // The place in the list is the kart's number, by which KartAction picks the saved one.
            // Number 0 has to exist, as it is the fallback there and marks the place of the dust.
            karting.kartObject.Add(kart);
            karting.KartSpawnPoint.Children.Add(kart);
        }
    }

    static void AddPowers(Powers powers, SceneObject baby, SceneObject root)
    {
        // Read twice, for each foot carries a shoe of its own.
        powers.Springs = (ModelTree.Read(Small, "shoe"), ModelTree.Read(Small, "shoe"));
        powers.JumpBallShoue = (Foot("Foot_L", powers.Springs.Left), Foot("Foot_R", powers.Springs.Right));
        baby.Children.Add(powers.JumpBallShoue.Left);
        baby.Children.Add(powers.JumpBallShoue.Right);
        powers.Shield = Effects.Bubble();
        powers.MagnetObj = Effects.Magnet();
        // Under the root the magnet leans with the baby. The shield is hung under the player
        // itself in Assemble and stays upright.
        root.Children.Add(powers.MagnetObj);
    }

    static void AddEffects(MyCharacter player)
    {
        player.Collecting.CoinColotStar = [.. new[] { Palette.Yellow, Palette.Pink, Palette.Blue, Palette.Green }.Select(Effects.Sparkle)];
        player.Running.WowEffect =
            [Effects.Wow("voice/wow", Palette.Yellow), Effects.Wow("voice/whee", Palette.Blue), Effects.Wow("voice/yay_0", Palette.Pink)];
        player.Collecting.PuffPartical = Effects.ThiefPuff();
        // This dust and the two below are not hung into the tree by Assemble. Karting copies its
        // one for each puff, so the template itself stays as it is.
        player.Karting.GroundExploation = Effects.Dust("Dust", 26, 1.1f);
        player.Powers.JumpBallDestroyeEffect = Effects.Dust("Puff", 16, 0.8f);
        player.Powers.ShouePartical = Effects.Dust("Step", 4, 0.4f);
    }

    static MyCharacter Assemble(MyCharacter player)
    {
        var (running, riding, karting, powers, collecting) = (player.Running, player.Riding, player.Karting, player.Powers, player.Collecting);
        // A second capsule of the same size as the solid one, but a trigger and moved ahead by
        // BodyAhead. It goes on the Front object, and Running keeps hold of it.
        var capsule = new CapsuleCollider { Height = Running.Tall, Radius = Running.Wide, Offset = new(0, 0, Running.BodyAhead), IsTrigger = true };
        running.Capsule = capsule;
        player.Contacts.ForwardRayPoint = new("Ahead") { Position = new(0, -0.35f, Running.BodyAhead) };
        running.LeftCollider = Side("Left Side", -1, player);
        running.RightCollider = Side("Right Side", 1, player);

        // PlayerMoves.Hopping looks this object up by the name Figure, and its curve rests at -1,
        // the value of Feet. Name and height have to change in both places together.
        var figure = new SceneObject("Figure")
        {
            Position = new(0, Feet, 0),
            Children = { running.BabyRoot, riding.Missile, karting.KartSpawnPoint },
        };
        var made = new SceneObject("CharacterControler")
        {
            Tag = Tags.Player,
            Layer = Layers.Player,
            Position = new(0, Street.Surface - Feet + 0.02f, Street.Start),
            Components =
            {
                new CapsuleCollider { Height = Running.Tall, Radius = Running.Wide },
                new Body { Motion = Motion.Kinematic },
                new Walker(),
                new Animator(PlayerMoves.Hopping),
            },
            Children =
            {
                figure, RoundShadow.Make(Street.Surface),
                new("Front")
                {
                    Tag = Tags.Player,
                    Layer = Layers.Sensors,
                    Components = { capsule, new CharacterColliderScript { Contacts = player.Contacts } },
                },
                running.LeftCollider, running.RightCollider, player.Contacts.ForwardRayPoint,
                powers.Shield,
                collecting.CoinColotStar,
                running.WowEffect, collecting.PuffPartical,
            },
        };
        // MyCharacter's constructor only creates the parts; they become components here. A new
        // part has to be added to this list too, or its Start and Update would not run with the
        // player.
        PlayerPart[] parts = [player, player.Contacts, player.Steering, running, riding, karting, powers, collecting, player.Chase];
        foreach (var part in parts) made.Components.Add(part);
        return player;
    }

    static SceneObject Ridden(string model, float height)
    {
        // Inactive from the start, so nothing is seen of a vehicle until its ride switches it on.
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
    /// With side -1 the sensor's middle lies at X -0.8, with 1 at 0.8. Both sides and the front
    /// report to the same Contacts.
    /// </summary>
    static SceneObject Side(string name, int side, MyCharacter player) => new(name)
    {
        Tag = Tags.Player,
        Layer = Layers.Sensors,
        Position = new(side * 0.8f, 0, 0.2f),
        Components = { new BoxCollider { Size = new(0.6f, 1.4f, 1.4f), IsTrigger = true }, new CharacterColliderScript { Contacts = player.Contacts } },
    };
}
