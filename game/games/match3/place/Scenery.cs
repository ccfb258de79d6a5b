/*
 * Builds the two backdrops between which the camera glides: the land around the board and the sky
 * above it. Land gets its picture from LandOfLevel and its scale from BackgroundScaler. Sky is put
 * together from pictures by two local functions, Thing and Cloud, with positions counted from the
 * middle of the resting camera's view, which reaches 2 up and 2 down.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>The land in which the board stands, and the sky above it, where the camera waits between levels.</summary>
static class Scenery
{
    const int Twinkles = 40;

    /// <summary>At scale 1 the land fills the view of a camera of size 5.</summary>
    static readonly Vector2 landSize = new(17.8f, 10.02f);

    /// <summary>
    /// The least size is that of the camera in the sky: 2 * 0.2 gives scale 0.4 and a height of
    /// about 4, just the height of that view.
    /// </summary>
    public static SceneObject Land(Skin skin, Camera camera) => new("Land")
    {
        Components =
        {
            new Sprite { Size = landSize, DrawOrder = Layers.Land }, new LandOfLevel(skin), new BackgroundScaler(camera) { minSize = FieldCamera.defaultFOV },
        },
    };

    public static SceneObject Sky(Skin skin, Pictures pictures)
    {
        var riders = Enumerable.Range(0, LevelProfile.Colors).Select(id => pictures.Chip(id, "_glad")).ToArray();
        var height = new Sprite(pictures["fade"]) { Size = new(16, 3.5f), Tint = skin.HighSky, DrawOrder = Layers.Sky };
        SceneObject sky = new("Sky")
        {
            Position = new(0, FieldCamera.InSky.Y, 0),
            Children =
            {
                new("Height") { Position = new(0, 0.3f, 0), Components = { height } },
                Thing("arch", 0, 0.05f, 6.4f, Layers.Arch),
                Thing("light", -2.8f, 1.3f, 1.15f, Layers.Arch, new(0, 0.04f)),
                Thing("flier", 2.95f, 1.4f, 0.85f, Layers.Fliers, new(0.03f, 0.09f)),
                Thing("flier", -2.1f, 0.25f, 0.55f, Layers.Fliers, new(0.05f, 0.12f)),
                Cloud(-2.75f, -1.25f, 2.2f, riders),
                Cloud(-1.2f, -1.85f, 2.4f),
                Cloud(0.8f, -1.9f, 2.1f),
                Cloud(2.75f, -1.55f, 2.6f),
                Cloud(-4.4f, -0.6f, 1.6f),
                Cloud(4.5f, -0.9f, 1.5f),
            },
        };
        // Each twinkle lies a little lower than the one before, from 2 down to about -1.3, while x
        // jumps about between -4 and 4. For i = 1 that is x = 0.944, y = 1.915 and a width of 0.1.
        for (var i = 0; i < Twinkles; i++)
        {
            // The golden ratio spreads them evenly.
            var twinkle = Thing("sparkle", (i * 0.618f % 1 - 0.5f) * 8, 2 - 3.4f * i / Twinkles, 0.06f + 0.04f * (i % 3), Layers.Stars, new(0, 0.03f));
            sky.Children.Add(twinkle);
        }
        return sky;

        // The scale follows from the wanted width: a picture 640 pixels wide at width 6.4 gets 100
        // pixels per unit. Without a sway, Drift leaves the thing where it is.
        SceneObject Thing(string picture, float x, float y, float width, int layer, Vector2 sway = default) => new(picture)
        {
            Position = new(x, y, 0),
            Components = { new Sprite(pictures[picture]) { PixelsPerUnit = pictures[picture].Width / width, DrawOrder = layer }, new Drift { Reach = sway } },
        };

        SceneObject Cloud(float x, float y, float width, Texture[]? rider = null)
        {
            var cloud = Thing("cloud", x, y, width, Layers.Clouds, new(0.08f, 0.02f));
            cloud.Get<Sprite>().Tint = skin.Clouds;
            if (rider == null) return cloud;
            // As a child of the cloud the rider shares its sway and adds a quicker one. Its sprite
            // has no picture until RandomSprite picks one at the start.
            cloud.Children.Add(new("Rider")
            {
                Position = new(-0.18f, 0.66f, 0),
                Components =
                {
                    new Sprite { Size = new(0.62f), DrawOrder = Layers.Fliers }, new RandomSprite(rider), new Drift { Reach = new(0, 0.04f), Period = 1.2f },
                },
            });
            return cloud;
        }
    }
}
