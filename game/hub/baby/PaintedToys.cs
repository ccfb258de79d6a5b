using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Hub;

/// <summary>What is painted in the rooms and has a voice. Places belong to the pictures: they change only with those.</summary>
static class PaintedToys
{
    const string Pop = "pop_3";

    /// <summary>What stays there at bedtime.</summary>
    static readonly (string Sound, Vector4 Place)[] nursery =
    [
        ("room_cat", new(0.183f, 0.466f, 0.226f, 0.611f)), ("room_horse", new(0.18f, 0.615f, 0.32f, 0.89f)),
        ("train", new(0.721f, 0.718f, 0.895f, 0.857f)), ("room_mobile", new(0.194f, 0.234f, 0.311f, 0.433f)),
        ("room_panda", new(0.01f, 0.625f, 0.073f, 0.794f)), ("room_rabbit", new(0.544f, 0.204f, 0.608f, 0.313f)),
        ("frog", new(0.972f, 0.59f, 1, 0.74f)), ("room_balloon", new(0, 0.18f, 0.073f, 0.4f)),
    ];

    /// <summary>By the room's picture: sounds, and where in the picture (left, top, right, bottom, in fractions) they come from.</summary>
    static readonly Dictionary<string, (string Sound, Vector4 Place)[]> rooms = new()
    {
        ["nursery"] =
        [
            .. nursery, ("room_bear", new(0.564f, 0.575f, 0.615f, 0.75f)), ("ball", new(0.4f, 0.7f, 0.433f, 0.784f)),
            ("room_blocks", new(0.387f, 0.583f, 0.424f, 0.744f)),
        ],
        ["bedroom"] = nursery,
        ["music_room"] =
        [
            ("room_drums", new(0.158f, 0.464f, 0.285f, 0.78f)), ("room_xylophone", new(0.696f, 0.512f, 0.833f, 0.815f)),
            ("room_guitar", new(0.744f, 0.125f, 0.795f, 0.363f)), ("duck", new(0.049f, 0.24f, 0.082f, 0.333f)), ("drum", new(0.089f, 0.29f, 0.126f, 0.335f)),
            ("room_speaker", new(0, 0.472f, 0.053f, 0.72f)), ("room_speaker", new(0.84f, 0.472f, 0.916f, 0.72f)),
            ("room_balloon", new(0.961f, 0.325f, 1, 0.528f)),
        ],
        ["soundboard"] =
        [
            ("room_drums", new(0.155f, 0.464f, 0.316f, 0.8f)), ("room_xylophone", new(0.678f, 0.512f, 0.829f, 0.82f)),
            ("room_guitar", new(0.669f, 0.155f, 0.727f, 0.417f)), ("duck", new(0.12f, 0.24f, 0.155f, 0.333f)), ("drum", new(0.165f, 0.29f, 0.198f, 0.335f)),
            ("room_speaker", new(0.019f, 0.478f, 0.094f, 0.722f)), ("room_speaker", new(0.812f, 0.478f, 0.882f, 0.722f)),
            ("room_balloon", new(0.895f, 0.313f, 1, 0.518f)), ("drum", new(0.395f, 0.605f, 0.438f, 0.68f)),
            ("room_xylophone", new(0.542f, 0.615f, 0.616f, 0.69f)),
        ],
        ["stage"] =
        [
            ("room_drums", new(0.185f, 0.427f, 0.34f, 0.744f)), ("room_guitar", new(0.672f, 0.486f, 0.755f, 0.735f)),
            ("frog", new(0.755f, 0.56f, 0.801f, 0.738f)), ("room_speaker", new(0.383f, 0.655f, 0.423f, 0.821f)),
            ("room_speaker", new(0.58f, 0.655f, 0.617f, 0.821f)),
            ("room_balloon", new(0, 0.327f, 0.104f, 0.545f)), ("room_balloon", new(0.897f, 0.327f, 1, 0.545f)),
        ],
    };

    /// <param name="point">In picture pixels from the bottom left, also beside the page.</param>
    /// <returns>An effect; beside all toys a pop.</returns>
    public static string SoundAt(Image room, Vector2 point)
    {
        var at = room.PlaceAt(point);
        foreach (var (sound, place) in In(room))
            if (at.X >= place.X && at.Y >= place.Y && at.X < place.Z && at.Y < place.W) return sound;
        return Pop;
    }

    /// <summary>Loads the sounds of a room, so that even the first touch is answered at once.</summary>
    public static void Load(Image room)
    {
        foreach (var (sound, _) in In(room)) Run.Current.Content.Get<Clip>("effects/" + sound);
    }

    static (string Sound, Vector4 Place)[] In(Image room) => rooms.GetValueOrDefault(room.Picture!.Name, []);
}
