using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>The picture of the song that plays bobs to its beat.</summary>
public sealed class SongBeat(PianoBehaviours piano, int song) : Component
{
    const float Bob = 0.16f, BeatsASecond = 2;

    protected override void Update() =>
        Object.Scale = new(1 + (piano.Song == song ? Bob * MathF.Exp(-5 * (piano.SongTime * BeatsASecond % 1)) : 0));
}
