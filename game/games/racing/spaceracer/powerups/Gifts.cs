/*
 * Makes the pools of things to collect and the object that holds them. Make calls Pool for each
 * entry, which joins a thing, a hoop, a collider and the effect into one template. The pools
 * returned go to the sections' spawners, which pick one of them for each gift they place.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>What stands on the blanket to be collected: a thing that turns in a coloured hoop.</summary>
static class Gifts
{
    /// <summary>
    /// Height serves the models and the collider alike, so the ball that is hit stays centred on
    /// what is seen.
    /// </summary>
    const float Height = 3.2f, Reach = 3.5f;
    const int Stock = 6;

    /// <summary>A pool for each kind. Coins are the most frequent.</summary>
    public static (SceneObject Holder, Pool[] Pools) Make()
    {
        // The coin stands here twice to weight the draw: with an even pick it comes up 2 times in
        // 5, each other kind once in 5.
        Pool[] pools =
        [
            Pool("coin", Palette.Yellow, new BonusCredits { ID = InfoPopup.Coin, infoText = "Bonus", collectedSfx = Sound("coin") }),
            Pool("coin", Palette.Yellow, new BonusCredits { ID = InfoPopup.Coin, infoText = "Bonus", collectedSfx = Sound("coin") }),
            Pool("heart", Palette.Pink, new LifeCollect { ID = InfoPopup.Heart, infoText = "Life", lifesplus = 1, collectedSfx = Sound("magic") }),
            Pool("snail", Palette.Violet, new SlowMotion { ID = InfoPopup.Snail, infoText = "Slow", collectedSfx = Sound("slide") }),
            Pool("flash", Palette.Orange, new SpeedBoost { ID = InfoPopup.Flash, infoText = "Boost", collectedSfx = Sound("rocket") }),
        ];
        var holder = new SceneObject("Rings");
        foreach (var pool in pools) holder.Children.Add(new("Kind") { Components = { pool } });
        return (holder, pools);
    }

    static Pool Pool(string thing, Color color, SpacerRacerPowerup powerup)
    {
        var hoop = ModelTree.Read("space/things", "hoop");
        // PowerupCollectable reads the first material of the second child to colour the ship's
        // effect, so the hoop needs a material here and must stay after the thing in Children.
        hoop.Get<MeshVisual>().Materials = [new(color)];
        return new(new(thing)
        {
            Layer = PlayerControl.PowerupLayer,
            Components = { new PowerupCollectable(powerup), new BallCollider { Radius = Reach, Offset = new(0, Height, 0) } },
            Children = { Lifted(ModelTree.Read("space/things", thing)), Lifted(hoop) },
        })
        { Stock = Stock };
    }

    /// <summary>
    /// Changes the object it is given and returns the same one. At 90 degrees a second a full turn
    /// takes four seconds.
    /// </summary>
    static SceneObject Lifted(SceneObject thing)
    {
        thing.Position = new(0, Height, 0);
        thing.Components.Add(new AutoRotate { speed = new(0, 90, 0) });
        return thing;
    }

    static Clip Sound(string name) => Engine.Run.Current.Content.Get<Clip>("effects/" + name);
}
