using Playhouse.Engine;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>What is heard from the well. The more blocks land or go at once, the softer each is.</summary>
sealed class BoardSounds(BlockLooks looks)
{
    const float Touching = 0.45f, Landing = 0.45f, Chiming = 0.7f; // volumes
    const float Forgets = 0.93f; // the part of a crowd that still counts an update later

    const int MostHeard = 16; // blocks of a crowd

    float crowd;
    int chain;
    long chimedAt, droppedAt;

    public void Update() => crowd *= Forgets;

    public void Touch(CellItem item) => Play(item, Touching);

    /// <summary>What the player has let fall lands with a thud.</summary>
    public void Land(CellItem item)
    {
        if (item.IsDropped && IsFirst(ref droppedAt)) Run.Current.Sound.PlayOnce(looks.Drop);
        Play(item, Landing);
    }

    public void Go(CellItem item) => Play(item, 1);

    public void BeginPiece() => chain = 0;

    /// <summary>Runs that follow from one piece climb a scale; those of one moment are one step. Tells the new step, or 0.</summary>
    public int Chime()
    {
        if (!IsFirst(ref chimedAt)) return 0;
        Run.Current.Sound.PlayOnce(looks.Chimes[Math.Min(chain, looks.Chimes.Length - 1)], Chiming);
        return ++chain;
    }

    /// <summary>Of this update.</summary>
    static bool IsFirst(ref long heardAt)
    {
        var before = heardAt;
        heardAt = Run.Current.Time.Frame;
        return heardAt != before;
    }

    void Play(CellItem item, float volume)
    {
        if (crowd >= MostHeard) return;
        Run.Current.Sound.PlayOnce(looks[item.cellType].Sound, volume / (1 + crowd / 2));
        crowd++;
    }
}
