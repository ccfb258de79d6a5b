using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Each city has its song; behind a gate begins that of the next city.</summary>
public sealed class CityMusic : Component
{
    /// <summary>By the city's number.</summary>
    public clsAudio[] Songs = [];

    SceneObject? under;
    int heard = -1;

    protected override void Update()
    {
        if (LevelManager.Instance is not { Mc.StartMovingFromIntro: true } level) return;
        var road = LevelManager.BlocksInScene;
        var place = road.Count - 1;
        while (place > 0 && road[place].WorldPosition.Z > level.Mc.Object.WorldPosition.Z) place--;
        if (place < 0 || ReferenceEquals(road[place], under)) return;
        under = road[place];
        // The first block is in no catalogue: it belongs to the city that follows.
        for (; place < road.Count; place++)
            if (level._BlockList.CityOf(road[place]) is { } city)
            {
                // The first song began with the comic scene, unless that was over at once.
                if (heard >= 0 ? city != heard : Run.Sound.Music.Clip == null) AudioManager.PlayMusic(Songs[city]);
                heard = city;
                return;
            }
    }
}
