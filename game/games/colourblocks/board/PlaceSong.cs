using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>By day the blocks go to work; where it snows or gets dark, a music box plays.</summary>
sealed class PlaceSong : Component
{
    static readonly HashSet<int> evenings = [2, 3, 4, 8]; // autumn, snow, night and castle

    int place = -1;

    protected override void Update()
    {
        if (RandomBackground.Instance.Place == place) return;
        place = RandomBackground.Instance.Place;
        SceneMusic.Play(evenings.Contains(place) ? "music/colourblocks_evening" : ColourBlocksGame.Kit.PlayMusic);
    }

    protected override void SwitchedOff() => SceneMusic.Stop();
}
