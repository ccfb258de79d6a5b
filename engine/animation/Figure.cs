/*
 * Binds clips to one object and mixes what they want of it. A picture takes Begin, then Add for
 * each clip of a layer, EndLayer after each layer, and End. Properties gather their mix in
 * MovedProperty and are written only in End, while the model's pose changes at each EndLayer.
 * Clips stay bound, so a name is looked up in the model once.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Animation;

/// <summary>
/// The object that clips move: its model's pose and the properties of it and the objects below.
/// Mixes what several clips want, layer by layer.
/// </summary>
sealed class Figure(SceneObject item, bool returns)
{
    readonly Dictionary<MotionClip, BoundClip> clips = [];
    readonly List<MovedProperty> properties = [];
    readonly Model? model = item.FindBelow<Model>(alsoInactive: true);
    Pose? sample, mixed;
    float poseWeight;
    bool movesModel;

    public BoundClip Bind(MotionClip clip)
    {
        if (clips.TryGetValue(clip, out var bound)) return bound;
        var moves = model?.Clip(clip.Name);
        // A clip with nothing to move but a set length above 0 passes without an error. The result
        // is kept below, so each clip complains once at most.
        if (moves == null && clip is { Length: 0, Curves.Items.Count: 0 })
            Run.Current.Log.Error($"\"{item.Path}\" in scene \"{item.Scene?.Name}\" cannot play \"{clip.Name}\": {Explain()}");
        movesModel |= moves != null;
        return clips[clip] = new(clip, moves, [.. clip.Curves.Items.Select(c => (c, Find(c.Property)))]);
    }

    public void Begin()
    {
        // While no bound clip has a movement of the model, the pose is left alone; model may then
        // be null.
        if (movesModel) model!.Pose.Rest();
        foreach (var property in properties) property.Begin();
    }

    public void Add(BoundClip clip, float time, float weight)
    {
        if (weight <= 0) return;
        foreach (var (curve, target) in clip.Curves) target.Add(curve.At(time), weight);
        if (clip.Moves == null) return;
        (sample ??= new(model!.File)).CopyFrom(model!.Pose);
        clip.Moves.Sample(time, sample);
        poseWeight += weight;
        // Running mean: the first clip of a layer is copied, later ones blend by their share.
        // Weights 0.25 and 0.75 copy the first and blend the second by 0.75 / 1.
        if (poseWeight <= weight) (mixed ??= new(model.File)).CopyFrom(sample);
        else mixed!.Blend(sample, weight / poseWeight);
    }

    /// <summary>What is added from now on lies over what was added so far.</summary>
    public void EndLayer()
    {
        foreach (var property in properties) property.EndLayer(returns);
        // The margin lets weights that add up to just under 1 by rounding still replace the layers
        // below.
        if (poseWeight > 0.9999f) model!.Pose.CopyFrom(mixed!);
        else if (poseWeight > 0) model!.Pose.Blend(mixed!, poseWeight);
        poseWeight = 0;
    }

    public void End()
    {
        foreach (var property in properties) property.End(returns);
    }

    MovedProperty Find(Property property)
    {
        var target = property.Path == "" ? item : item.FindChild(property.Path);
        if (target == null)
        {
            Run.Current.Log.Error($"\"{item.Path}\" in scene \"{item.Scene?.Name}\" has no \"{property.Path}\" to move");
            target = item;
        }
        // One entry for each object and property, so that clips moving the same one mix there and
        // share its rest value.
        var known = properties.Find(p => ReferenceEquals(p.Object, target) && p.Property == property);
        if (known == null) properties.Add(known = new(target, property));
        return known;
    }

    string Explain() => model == null ? "it has no model and the clip no curves"
        : $"its model \"{model.File.Name}\" has only {string.Join(", ", model.AllClips.Select(static c => c.Name))}";
}
