using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>The land that passes while the baby runs. It goes on where it stood.</summary>
public sealed class ScrollingTextures : Component
{
    /// <summary>Pictures a second.</summary>
    public float horizontalScrollSpeed { get; init; } = 0.25f;

    public float verticalScrollSpeed { get; init; } = 0.25f;

    public bool scroll { get; set; } = true;

    public void DoActivateTrigger() => scroll = !scroll;

    protected override void Update()
    {
        if (!scroll) return;
        var land = Get<ITextured>();
        var (x, y) = (land.TextureOffset.X + horizontalScrollSpeed * Time.Delta, land.TextureOffset.Y + verticalScrollSpeed * Time.Delta);
        land.TextureOffset = new(x % 1, y % 1);
    }
}
