using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Makes the board's objects from templates that are known by name.</summary>
public sealed class ContentAssistant(Dictionary<string, Func<SceneObject>> content) : Component
{
    public static ContentAssistant main => Scenes.Get<ContentAssistant>();

    /// <summary>A new object on the board, or within a part of it; it goes with the board.</summary>
    public SceneObject GetItem(string name, Vector2 position, SceneObject? parent = null)
    {
        var item = content.TryGetValue(name, out var make) ? make() : throw new ArgumentException($"There is no template \"{name}\".");
        item.Position = new(position, 0);
        Scenes.Place(item, parent ?? FieldAssistant.main.slotFolder);
        return item;
    }
}
