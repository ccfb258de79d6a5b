using Playhouse.Engine.Sound;

namespace Playhouse.Engine.Scenes;

/// <summary>Opening and closing scenes. Every change takes place at the end of a frame.</summary>
public sealed partial class World
{
    const int StepsByHand = 6, MostRemains = 8;

    /// <summary>Pictures of a new scene until the card has done all that the first one asked for.</summary>
    const int FirstPictures = 3;

    /// <summary>Pictures of a cover that show all that is still seen.</summary>
    const int CoveredPictures = 2;

    /// <summary>Updates until nothing refers to a closed scene any more: what moved last is still in some lists.</summary>
    const int Parting = 2;

    /// <summary>Milliseconds of an update that go into uploads.</summary>
    const double SeenUploads = 3, CoveredUploads = 14;

    readonly List<LoadedScene> scenes = [];
    readonly List<SceneLoad> loads = [];
    readonly List<LoadedScene> unloads = [];
    bool freeUnused, hasReplaced, isTidy, isFresh;
    int parting;
    long settledAtPicture, coveredAtPicture;

    /// <summary>A scene opened.</summary>
    public event Action<LoadedScene>? Loaded;

    /// <summary>Another scene became the active one.</summary>
    public event Action<LoadedScene>? Changed;

    /// <summary>The scene that new objects join.</summary>
    public LoadedScene Active { get; private set; }

    public IReadOnlyList<LoadedScene> Open => scenes;

    /// <summary>The scene that this thread works for: the one that it builds, else the open one.</summary>
    internal string AtWork => SceneLoad.Building?.Name ?? Active.Name;

    /// <summary>A load is under way.</summary>
    public bool IsLoading => loads.Count > 0;

    /// <summary>Nothing loads, and the open scenes have done what takes long the first time: uploads, shaders, their first pictures.</summary>
    public bool IsSettled
    {
        get
        {
            if (IsLoading || freeUnused) return false;
            return run.Time.IsByHand || (!isFresh && HasShownAll);
        }
    }

    bool HasShownAll => run.Content.IsSettled && run.Graphics.Pictures >= settledAtPicture;

    /// <summary>The depth of a canvas that hides all that lies behind it, as shut doors do; else null.</summary>
    public int? CoveredUpTo
    {
        get;
        set
        {
            if (field == value) return;
            (field, coveredAtPicture, isTidy) = (value, run.Graphics.Pictures, false);
            if (!run.Time.IsByHand) Device.Machine.KeepUnusedMemory(value == null);
        }
    }

    /// <summary>Something hides the scenes: loading may take much of each update.</summary>
    public bool IsCovered => CoveredUpTo != null;

    /// <summary>Nobody will see the open scene any more: it stands behind a cover, and another one comes in its place.</summary>
    internal bool IsHidden => IsCovered && loads.Exists(static l => l is { Adds: false, Done: false });

    public bool Exists(string name) => list.Find(name) != null;

    public LoadedScene? FindOpen(string name) => scenes.Find(s => s.Name == name);

    /// <summary>Opens a scene at the end of this frame, in place of the open ones or in addition.</summary>
    public SceneLoad? Load(string name, bool adds = false) => Request(list.Find(name), name, adds, atOnce: true);

    public SceneLoad? Load(int index) => Request(list.Find(index), index, adds: false, atOnce: true);

    /// <summary>Prepares a scene beside the running game; it opens when it is ready and not held.</summary>
    public SceneLoad? LoadInBackground(string name, bool hold = false) => Held(Request(list.Find(name), name, adds: false, atOnce: false), hold);

    public SceneLoad? LoadInBackground(int index, bool hold = false) => Held(Request(list.Find(index), index, adds: false, atOnce: false), hold);

    /// <summary>Opens the first scene of a program in the first frame. It is built from now on, while the window is made.</summary>
    internal void Begin(string name)
    {
        if (Load(name) is { } load) load.Work = BuildBeside(load);
    }

    public void Unload(string name)
    {
        if (FindOpen(name) is { } scene) unloads.Add(scene);
        else run.Log.Error($"scene \"{name}\" is not open and cannot be unloaded");
    }

    public void SetActive(LoadedScene scene)
    {
        if (ReferenceEquals(Active, scene)) return;
        Active = scene;
        Changed?.Invoke(scene);
    }

    /// <summary>Lets go of content that nothing uses any more, at the end of this frame.</summary>
    public void FreeUnused() => freeUnused = true;

    internal void EndFrame()
    {
        RemoveDue();
        for (var i = 0; i < unloads.Count; i++) Close(unloads[i]);
        unloads.Clear();
        // What a scene asks for while it opens has to wait for the end of the next frame.
        var due = loads.Count;
        for (var i = 0; i < due; i++) Advance(loads[i]);
        loads.RemoveAll(static l => l.Done);
        if (loads.TrueForAll(static load => load.Hold)) Settle(); // the pictures of a scene that is held back wait, but what is seen now goes on
        TidyUp();
        RemoveDue();
        if (parting > 0) parting--;
        else LetGo();
        if (isFresh && !IsLoading && HasShownAll) SweepUp();
    }

    /// <summary>Files, lists and pixels on their way leave much behind as a scene opens. Whatever comes next would take its room on top of that.</summary>
    void SweepUp()
    {
        isFresh = false;
        if (IsCovered && !run.Time.IsByHand) Device.Machine.ReturnMemory();
    }

    void LetGo()
    {
        if (hasReplaced) Index.Tidy();
        if (freeUnused) run.Content.FreeUnused();
        else if (hasReplaced && IsCovered && !run.Time.IsByHand) Device.Machine.ReturnMemory();
        freeUnused = hasReplaced = false;
    }

    /// <summary>Behind a cover: what the scene before it showed leaves the card, before the pictures of the next one reach it.</summary>
    void TidyUp()
    {
        if (isTidy || !IsHidden || run.Graphics.Pictures < coveredAtPicture + CoveredPictures) return;
        isTidy = true;
        run.Graphics.PutAway(coveredAtPicture + 1);
        if (!run.Time.IsByHand) Device.Machine.ReturnMemory();
    }

    internal void Clear()
    {
        foreach (var scene in scenes.ToArray()) Close(scene);
        Close(kept);
    }

    SceneLoad? Request(SceneEntry? entry, object asked, bool adds, bool atOnce)
    {
        if (entry == null)
        {
            run.Log.Error($"there is no scene \"{asked}\"; asked for in scene \"{Active.Name}\"");
            return null;
        }
        if (loads.Find(l => !l.Done && l.Entry == entry && l.Adds == adds && l.Progress == 0) is { } same)
        {
            same.AtOnce |= atOnce;
            return same;
        }
        var load = new SceneLoad(entry, adds, atOnce);
        loads.Add(load);
        return load;
    }

    static SceneLoad? Held(SceneLoad? load, bool hold)
    {
        if (load != null && hold) load.Hold = true;
        return load;
    }

    void Advance(SceneLoad load)
    {
        if (load.Done) return;
        load.Work ??= load.AtOnce || run.Time.IsByHand ? Task.FromResult(Build(load)) : BuildBeside(load);
        if (load.AtOnce)
        {
            OpenScene(load);
            return;
        }
        load.Waited++;
        if (load.Work.IsCompleted && (isTidy || !load.Hold)) Unpack(load);
        if (hasReplaced || LeavesFirst(load)) return;
        var ready = run.Time.IsByHand ? load.Waited >= StepsByHand : load.Work.IsCompleted && (isTidy || !IsHidden) && (load.Hold || IsUploaded());
        if (!ready)
        {
            load.Progress = run.Time.IsByHand ? load.Waited * 0.9f / StepsByHand : Math.Max(load.Progress, 0.9f - 0.8f / (1 + load.Waited * 0.05f));
            return;
        }
        load.Progress = 0.9f;
        if (!load.Hold) OpenScene(load);
    }

    /// <summary>
    /// Behind a cover: all objects of the scene before go as soon as the new one is built, and all that they held, before the new one's
    /// pictures and meshes reach the card. Both at once would take twice the room.
    /// </summary>
    bool LeavesFirst(SceneLoad load)
    {
        if (run.Time.IsByHand || !isTidy || !IsHidden || load.Hold || load.Adds || !load.Work!.IsCompleted || load.Failed || load.HasRoom) return false;
        MakeRoom(load);
        return true;
    }

    /// <summary>The scenes themselves stay open, empty, until the new one takes their place: kept objects always find the scene that they know.</summary>
    void MakeRoom(SceneLoad load)
    {
        if (load.HasRoom) return;
        load.HasRoom = true;
        if (scenes.Count == 0) return;
        foreach (var old in scenes.ToArray()) Empty(old);
        run.Graphics.ForgetView();
        freeUnused |= load.FreesUnused;
        hasReplaced = true;
        if (!run.Time.IsByHand) parting = Parting;
    }

    static void Unpack(SceneLoad load)
    {
        foreach (var picture in load.Pictures) picture.Call();
        load.Pictures.Clear();
    }

    /// <summary>Goes on uploading. The update that ends it has done enough: the scene opens in the next.</summary>
    bool IsUploaded()
    {
        if (run.Content.IsSettled) return true;
        Settle();
        return false;
    }

    void Settle() => run.Content.Settle(IsCovered ? CoveredUploads : SeenUploads);

    /// <summary>A method of its own: its caller would allocate the closure in every frame that a load is held.</summary>
    Task<SceneObject[]> BuildBeside(SceneLoad load) => Task.Run(() => Build(load));

    SceneObject[] Build(SceneLoad load)
    {
        run.Enter();
        SceneLoad.Building = load;
        try
        {
            var scene = load.Entry.Make();
            load.Orientation = scene.Orientation;
            load.Music = scene.Music is { } song ? run.Content.Get<Clip>(song) : null;
            SceneObject[] objects = [.. scene.Objects(), .. load.Entry.More()];
            foreach (var item in objects)
                if (item.Active) item.Foresee();
            return objects;
        }
        catch (Exception error)
        {
            run.Log.Error($"scene \"{load.Name}\" could not be built: {error}");
            load.Failed = true;
            return [];
        }
        finally
        {
            SceneLoad.Building = null;
        }
    }

    void OpenScene(SceneLoad load)
    {
        load.Progress = 1;
        load.Done = true;
        if (load.Failed) return;
        if (!load.Adds)
        {
            MakeRoom(load);
            foreach (var old in scenes.ToArray()) Close(old);
            run.Time.Scale = 1;
        }
        var scene = new LoadedScene { Name = load.Name, Index = load.Entry.Index, Path = load.Entry.Path, Orientation = load.Orientation };
        scenes.Add(scene);
        if (!load.Adds || ReferenceEquals(Active, kept))
        {
            run.Screen.Orientation = scene.Orientation;
            run.Sound.Music.Accompany(load.Music);
            SetActive(scene);
        }
        var roots = load.Work!.Result;
        foreach (var root in roots) Attach(root, null, scene);
        Activate(roots);
        BeginSettling(load);
        Loaded?.Invoke(scene);
    }

    void BeginSettling(SceneLoad load)
    {
        run.Graphics.Tryout.Begin(load.Solids, load.Adds);
        settledAtPicture = run.Graphics.Pictures + FirstPictures;
        isFresh = true;
        load.Solids.Clear();
        load.Work = null; // whoever keeps the load must not keep the scene's content in memory
    }

    /// <summary>What goes may leave something behind, as sparks, which goes too.</summary>
    void Empty(LoadedScene scene)
    {
        for (var round = 0; round < MostRemains && scene.Objects.Count > 0; round++)
            foreach (var root in scene.Objects.ToArray()) RemoveNow(root);
    }

    void Close(LoadedScene scene)
    {
        Empty(scene);
        scenes.Remove(scene);
        if (!ReferenceEquals(Active, scene)) return;
        Active = scenes.Count > 0 ? scenes[^1] : kept;
        run.Physics.ForgetIgnored();
    }
}
