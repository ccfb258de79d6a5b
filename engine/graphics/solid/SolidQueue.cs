using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>The solid things that one camera sees, gathered so that equal forms are drawn in one call (instancing), with their shadows.</summary>
public sealed class SolidQueue
{
    const int FirstRoom = 512;

    /// <summary>
    /// What has reached the card leaves memory when it is swept up, which takes a moment. Behind a cover that happens after so many corners:
    /// a landscape would else lie there twice as a whole.
    /// </summary>
    const int ManyCorners = 200_000;

    readonly Gpu gpu;
    readonly View view;
    readonly InstanceBuffer instances, single;
    readonly SkeletonBuffer skeletons;
    readonly SolidLight light;
    readonly SolidShaders shaders;
    readonly Texture white = Texture.Plain(Color.White);
    readonly Action drawCasters;

    SolidItem[] items = [];
    SolidInstance[] places = [], sortedPlaces = [];
    ulong[] keys = [];
    int[] order = [];
    int count;

    readonly List<(SolidItem Item, SolidInstance Place)> clears = [];

    /// <summary>What has been tried out, each kind of part once; null while pictures are drawn.</summary>
    HashSet<SolidItem>? tried;

    internal SolidQueue(Gpu gpu, View view)
    {
        (this.gpu, this.view) = (gpu, view);
        instances = new(gpu, SolidInstance.Layout.Length * 16, SolidInstance.Layout);
        single = new(gpu, SolidInstance.Layout.Length * 16, SolidInstance.Layout);
        skeletons = new(gpu);
        light = new(gpu);
        shaders = new(gpu);
        drawCasters = DrawCasters;
    }

    bool IsEmpty => count == 0 && clears.Count == 0;

    /// <summary>Draws a part of a mesh; see-through parts wait for their turn among the flat things.</summary>
    /// <param name="firstBone">What <see cref="AddSkeleton"/> answered, or -1.</param>
    /// <param name="shapes">What <see cref="AddShapes"/> answered, or -1.</param>
    internal void Add(
        SolidVisual visual, GpuMesh mesh, MeshPart part, Material material, in Matrix4x4 toWorld, Sphere bounds, int firstBone = -1, int shapes = -1)
    {
        var tint = material.Color * visual.Tint;
        if (tint.A <= 0.002f) return;
        var clear = tint.A < 0.999f;
        var seen = !view.OnlyShadows;
        var casts = view.WithShadows && tint.A > 0.5f;
        var place = new SolidInstance(visual, toWorld, tint, material, firstBone, shapes);
        var item = new SolidItem(mesh, part.First, part.Count, material.Texture, material.Paint, firstBone >= 0,
            toWorld.GetDeterminant() < 0, casts, seen && !clear);
        if (casts) light.Include(bounds);
        if (tried?.Add(item) == false) return;
        if (clear && seen)
        {
            view.AddFlat(visual, clears.Count, toWorld.Translation);
            clears.Add((item, place));
        }
        if (!clear || casts) Keep(item, place);
    }

    /// <summary>Hands over the bones of one figure for this camera.</summary>
    internal int AddSkeleton(ReadOnlySpan<Matrix4x4> bones) => skeletons.Add(bones);

    /// <summary>Hands over how strongly the shapes of one figure show.</summary>
    internal int AddShapes(ReadOnlySpan<float> shapes) => skeletons.Add(shapes);

    internal void Clear()
    {
        Array.Clear(items, 0, count); // or the meshes of a closed scene would stay in memory
        count = 0;
        clears.Clear();
        skeletons.Clear();
        light.Clear();
    }

    /// <summary>Draws what stands in the light's way. The target is another one afterwards.</summary>
    internal void DrawShadows(Quality quality)
    {
        if (IsEmpty) return;
        Array.Sort(keys, order, 0, count);
        for (var i = 0; i < count; i++) sortedPlaces[i] = places[order[i]];
        instances.Set<SolidInstance>(sortedPlaces.AsSpan(0, count));
        skeletons.Send();
        shaders.Quality = quality < view.Light.ShadowsFrom ? null : quality;
        light.DrawShadows(view, quality, drawCasters);
    }

    internal void Draw()
    {
        if (IsEmpty) return;
        view.HasHardEdges = true;
        light.Use(view);
        DrawSeen(Blend.None);
    }

    /// <summary>Draws the first triangle of each kind of part in every way in which it may be drawn later.</summary>
    internal void TryOut(ReadOnlySpan<SolidVisual> visuals, RenderTarget target, Quality quality)
    {
        (view.OnlyShadows, view.WithShadows) = (false, true);
        tried = [];
        var sweptAt = gpu.SentCorners;
        foreach (var visual in visuals)
        {
            if (visual.Object != null) visual.TryOut(view);
            if (gpu.SentCorners < sweptAt + ManyCorners || !Run.Current.Scenes.IsCovered || Run.Current.Time.IsByHand) continue;
            Device.Machine.ReturnMemory();
            sweptAt = gpu.SentCorners;
        }
        tried = null;
        foreach (var (item, place) in clears) Keep(item, place);
        for (var i = 0; i < count; i++) items[i] = items[i] with { Count = Math.Min(3, items[i].Count), Seen = true, Texture = null };
        DrawShadows(quality);
        target.Use();
        gpu.State.SetScissor(0, 0, 1, 1);
        light.Use(view);
        DrawSeen(Blend.None);
        DrawSeen(Blend.Normal);
        gpu.State.ClearScissor();
        Clear();
        if (items.Length > FirstRoom) GiveRoomBack();
    }

    /// <summary>A whole scene at once needs far more than any picture of it.</summary>
    void GiveRoomBack()
    {
        SetRoom(0);
        clears.Capacity = 0;
        instances.GiveRoomBack();
        skeletons.GiveRoomBack();
    }

    internal void DrawClear(int index)
    {
        var (item, place) = clears[index];
        gpu.State.Begin(null);
        single.Set<SolidInstance>([place]);
        gpu.State.SetDepth(true, true);
        gpu.State.Set(Blend.Normal);
        Draw(item, single, 0, 1);
        gpu.State.SetDepth(true, false);
        gpu.State.SetCull(false);
    }

    void Keep(in SolidItem item, in SolidInstance place)
    {
        if (count == items.Length) SetRoom(Math.Max(FirstRoom, count * 2));
        items[count] = item;
        places[count] = place;
        keys[count] = item.Key;
        order[count] = count;
        count++;
    }

    void DrawSeen(Blend blend)
    {
        gpu.State.Begin(null);
        gpu.State.SetDepth(true, true);
        gpu.State.Set(blend);
        for (var i = 0; i < count;)
        {
            var item = items[order[i]];
            var same = Same(i);
            if (item.Seen) Draw(item, instances, i, same);
            i += same;
        }
    }

    void DrawCasters()
    {
        for (var i = 0; i < count;)
        {
            var item = items[order[i]];
            var same = Same(i);
            if (item.Casts)
            {
                gpu.State.Use(shaders.Shadow(item.Skinned));
                item.Mesh.Shapes?.Use();
                item.Mesh.Draw(item.First, item.Count, instances, i, same);
            }
            i += same;
        }
    }

    void Draw(in SolidItem item, InstanceBuffer from, int first, int instanceCount)
    {
        gpu.State.SetCull(!item.Mirrored && !gpu.ShowsBacks);
        gpu.State.Use(shaders.Find(item.Paint, item.Skinned));
        gpu.State.Use(item.Texture ?? white);
        item.Mesh.Shapes?.Use();
        item.Mesh.Draw(item.First, item.Count, from, first, instanceCount);
    }

    /// <summary>How many items from here on can be drawn in one call.</summary>
    int Same(int first)
    {
        var end = first + 1;
        while (end < count && keys[end] == keys[first] && items[order[end]] == items[order[first]]) end++;
        return end - first;
    }

    void SetRoom(int most)
    {
        Array.Resize(ref items, most);
        Array.Resize(ref places, most);
        Array.Resize(ref sortedPlaces, most);
        Array.Resize(ref keys, most);
        Array.Resize(ref order, most);
    }
}
