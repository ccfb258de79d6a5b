using Playhouse.Engine.Graphics;
using Playhouse.Engine.Sound;

namespace Playhouse.Engine.Scenes;

/// <summary>A scene on its way in. A routine may wait for it.</summary>
public sealed class SceneLoad
{
    /// <summary>The scene that this thread is building.</summary>
    [ThreadStatic] internal static SceneLoad? Building;

    /// <summary>All solid things that were made for it, those of its templates too.</summary>
    internal readonly List<SolidVisual> Solids = [];

    /// <summary>What a held scene shows first: unpacked behind the doors, where the scene before it needs no pictures any more.</summary>
    internal readonly List<Texture> Pictures = [];

    internal readonly SceneEntry Entry;
    internal readonly bool Adds;
    internal bool AtOnce;
    internal Task<SceneObject[]>? Work;
    internal Orientation Orientation;
    internal Clip? Music;
    internal int Waited;

    /// <summary>The scenes before it are empty.</summary>
    internal bool HasRoom;

    internal SceneLoad(SceneEntry entry, bool adds, bool atOnce) => (Entry, Adds, AtOnce) = (entry, adds, atOnce);

    public string Name => Entry.Name;

    /// <summary>0 to 1; a held load waits at 0.9.</summary>
    public float Progress { get; internal set; }

    /// <summary>The scene is open, or could not be opened.</summary>
    public bool Done { get; internal set; }

    /// <summary>Something in the scene's description went wrong; what was open stays open.</summary>
    public bool Failed { get; internal set; }

    /// <summary>While set, the loaded scene does not open, and its pictures wait with their upload.</summary>
    public bool Hold { get; set; }

    /// <summary>As it opens, content that only the scenes before it used is dropped.</summary>
    public bool FreesUnused { get; set; }

    /// <summary>Nobody will let it in any more: if it is still held, it ends without opening.</summary>
    public void GiveUp() => Done |= Hold;
}
