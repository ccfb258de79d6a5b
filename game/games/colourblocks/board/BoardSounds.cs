using Playhouse.Engine;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>What is heard from the well. The more blocks land or go at once, the softer each is.</summary>
sealed class BoardSounds(BlockLooks looks)
{
    const float Landing = 0.45f, Chiming = 0.7f, Shining = 0.25f; // volumes
    const float Forgets = 0.93f; // the part of a crowd that still counts an update later

    float crowd;
    int chain;
    long chimedAt;

    public void Update() => crowd *= Forgets;

    public void Land(CellItem item) => Play(item, Landing);

    public void Go(CellItem item) => Play(item, 1);

    public void BeginPiece() => chain = 0;

    /// <summary>A piece has come to where it would close a run.</summary>
    public void Shine() => Run.Current.Sound.PlayOnce(looks.Chimes[0], Shining);

    /// <summary>Runs that follow from one piece climb a scale; those of one moment are one step.</summary>
    public void Chime()
    {
        if (chimedAt == Run.Current.Time.Frame) return;
        chimedAt = Run.Current.Time.Frame;
        Run.Current.Sound.PlayOnce(looks.Chimes[chain], Chiming);
        chain = Math.Min(chain + 1, looks.Chimes.Length - 1);
    }

    void Play(CellItem item, float volume)
    {
        Run.Current.Sound.PlayOnce(looks[item.cellType].Sound, volume / (1 + crowd / 2));
        crowd++;
    }
}
