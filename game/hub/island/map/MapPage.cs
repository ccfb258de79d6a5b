using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub.Island;

/// <summary>The island on a sheet as wide as the screen, with a button at every attraction.</summary>
static class MapPage
{
    const float Width = 1860, Height = 1030, Pin = 128, Margin = 30; // canvas units
    const float Across = 12.32f, Down = 7.7f; // units of the whole sheet for one of the island
    const float Aside = 7; // units of the island: its place is close to another


    public static SceneObject Make(SceneObject land, Action<int> open)
    {
        var map = new SceneObject("Map page")
        {
            Components =
            {
                new Place { Min = new(0, 0.5f), Max = new(1, 0.5f), Size = new(-2 * Margin, Height) },
                new Image("island/chart") { Fit = Fit.Stretch },
                new Animator(MapSlider.Machine), new MapSlider(),
            },
        };
        for (var i = 0; i < Activities.Places.Length; i++)
        {
            var (name, number) = (Activities.Places[i], i + 1);
            if (number == GameManager.Map) continue;
            var at = land.Child(name).Position;
            if (name == Activities.Talk) at.Z -= Aside;
            map.Children.Add(new("To " + name)
            {
                Components =
                {
                    Place.At(0.5f + at.X * Across / Width, 0.5f - at.Z * Down / Height, Pin, Pin), new Image(Activities.Picture(name)),
                    new Button(() => open(number)) { Reach = 0 }, new PopIn { Delay = 0.3f + 0.02f * i },
                },
            });
        }
        return map;
    }

    /// <summary>High above the shore, behind the sheet.</summary>
    public static SceneObject Eye()
    {
        var eye = new SceneObject("Bird") { Components = { IslandScene.Camera(), new Lens(45) } };
        (eye.Position, eye.Turn) = (new Vector3(0, 34, -46), new(24, 0, 0));
        return eye;
    }
}
