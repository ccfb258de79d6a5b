using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>What the nursery has at night only: the moon in its window, and the lamp that shines.</summary>
sealed class NightLights : Component
{
    const float Shine = 2.2f, Haze = 0.5f; // strength of the lamp, opacity of the air around it

    readonly Night night;
    readonly SceneObject[] things;
    readonly PointLight lamp = new() { Color = 0xFFB868, Reach = 6.5f };
    readonly Sprite glow = new(Run.Current.Graphics.SoftDot) { Size = new(3.4f), Glows = true };

    public NightLights(SceneObject furniture, Night night)
    {
        this.night = night;
        things = [furniture.Child("Window"), furniture.Child("Moon"), furniture.Child("Lamp")];
        foreach (var thing in things) thing.Get<MeshVisual>().CastsShadow = false;
        foreach (var shining in things[1..]) shining.Get<MeshVisual>().Materials = [new() { Glow = 0.8f }];
        things[2].Components.Add(lamp);
        things[2].Children.Add(new("Glow") { Components = { glow } });
    }

    protected override void Wake() => Update();

    protected override void Update()
    {
        foreach (var thing in things)
        {
            thing.Active = night.Depth > 0;
            thing.Get<MeshVisual>().Tint = Color.White.Fade(night.Depth);
        }
        lamp.Strength = Shine * night.Depth;
        glow.Tint = new Color(0xFFC070).Fade(Haze * night.Depth);
    }
}
