using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>A part of the display that turns pale while a sweet, a present or the rocket is behind it.</summary>
sealed class GivesWay : Component
{
    const float Pale = 0.4f, Reach = 0.75f; // opacity; units round the middle of what is behind

    readonly Group look = new();
    bool isPale;

    protected override void Wake() => Object.Add(look);

    protected override void Update()
    {
        var covers = !Time.Stands && (Covers(Player.Instance) || Covers<Pickup>() || Covers<Asteroid>());
        if (covers != isPale) look.Fade(covers ? Pale : 1);
        isPale = covers;
    }

    bool Covers<T>() where T : Component
    {
        foreach (var thing in Scenes.All<T>())
            if (Covers(thing)) return true;
        return false;
    }

    bool Covers(Component thing)
    {
        var (camera, place) = (GameControllerSCN.Instance.Camera, thing.Object.WorldPosition);
        if (place.Y < -1) return false;
        var (middle, edge) = (camera.WorldToScreen(place), camera.WorldToScreen(place + new Vector3(Reach, 0, 0)));
        var at = new Vector2(middle.X, Run.Screen.Height - middle.Y);
        var (corner, opposite) = (Vector2.Transform(Vector2.Zero, look.Pane.ToPicture), Vector2.Transform(look.Pane.Size, look.Pane.ToPicture));
        return Vector2.Distance(at, Vector2.Clamp(at, corner, opposite)) < edge.X - middle.X;
    }
}
