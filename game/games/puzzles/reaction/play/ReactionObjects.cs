using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.ReactionGame;

/// <summary>A plate on which a picture turns for a short time.</summary>
/// <param name="id">The baby's reaction when something is eaten from here.</param>
public sealed class ReactionObjects(int id, Image image, Leftover leftover) : Component
{
    const float Turning = 180; // degrees a second

    float dTime, time;

    public bool RightObject { get; private set; }

    /// <summary>The moment in which it is gone if nobody touches it.</summary>
    public float Goes => time + dTime;

    public void Appear(Texture sprite, float disappearTime, bool right)
    {
        (image.Picture, dTime, RightObject, time) = (sprite, disappearTime, right, Time.Now);
        Object.Turn = default;
        Object.Active = true;
    }

    /// <summary>The child has tapped it.</summary>
    public void ClickObject() => Disappear(clicked: true);

    /// <summary>Whatever takes it off the plate, the game hears of it.</summary>
    public void Disappear(bool clicked = false)
    {
        if (!Object.Active) return;
        Object.Active = false;
        var game = Scenes.Get<GameManager>();
        leftover.Show(image.Picture!, Object.Turn.Z, clicked, RightObject);
        if (clicked != RightObject) game.GameOver(image.Picture!, RightObject);
        else if (clicked) game.ObjectTouched(id);
        game.AddObject();
    }

    protected override void Update()
    {
        if (Time.Now > Goes) Disappear();
        else Object.Turn += new Vector3(0, 0, Turning * Time.Delta);
    }
}
