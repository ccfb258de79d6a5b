using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>The land that passes while the baby runs. The game's clock tells how far it is, also after a rest.</summary>
public sealed class ScrollingTextures : Component
{
    /// <summary>Pictures a second.</summary>
    public float horizontalScrollSpeed { get; init; } = 0.25f;

    public float verticalScrollSpeed { get; init; } = 0.25f;

    public bool scroll { get; set; } = true;

    public void DoActivateTrigger() => scroll = !scroll;

    protected override void Update()
    {
        if (scroll) Get<ITextured>().TextureOffset = new(Time.Now * horizontalScrollSpeed % 1, Time.Now * verticalScrollSpeed % 1);
    }
}
