using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>What coins show: pictures, forms, words. There are at least as many as coins.</summary>
public abstract class CoinFaces
{
    /// <summary>How many there are to choose from.</summary>
    public abstract int Count { get; }

    /// <summary>A level will be dealt in some seconds.</summary>
    public virtual void Foresee(in LevelLine level) { }

    /// <summary>A level is about to be dealt.</summary>
    public virtual void Begin(in LevelLine level) { }

    public abstract void Show(SceneObject coin, int face);
}
