using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>The seat of a vehicle: it chooses who drives.</summary>
public sealed class ModelView : Component
{
    /// <summary>Templates of babies.</summary>
    public required SceneObject[] modelViews { get; init; }

    public VIEW_TYPE viewType { get; init; }

    /// <param name="chosen">The baby that the level editor wants; none: any.</param>
    public void Init(int? chosen = null)
    {
        if (modelViews.Length == 0 || Object.FindAbove<CarView>() is not { } view) return;
        foreach (var old in Object.Children.ToArray()) old.RemoveNow();
        var template = chosen is { } index ? modelViews[Math.Clamp(index, 0, modelViews.Length - 1)] : Random.Pick(modelViews);
        var baby = template.Copy(parent: Object);
        view.Baby = baby.FindBelow<ClipPlayer>();
        baby.Find<RandomView>()?.Init(viewType, view.block!.countCells);
    }
}
