using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Painting;

/// <summary>Keeps brushes and bucket wet with the chosen paint, and the undo button pale while there is nothing to undo.</summary>
public sealed class ToolShelf(Easel easel) : Component
{
    public List<Image> WetParts { get; } = [];

    public required Button Undo { get; init; }

    protected override void Update()
    {
        foreach (var part in WetParts) part.Tint = Palette.Colors[Album.OfRun.Paint];
        Undo.Usable = easel.CanUndo;
    }
}
