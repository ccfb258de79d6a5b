using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>A picture on a board before the well that tells what a new kind of block does.</summary>
public sealed class HowToShowImage : Component
{
    readonly Dictionary<string, Texture> howToElements =
        new[] { "Brick_1", "Brick_2", "Brick_3", "TNT", "TNT-Timer", "Electric", "Ice", "RandomColor" }
            .ToDictionary(static name => name, static name => Run.Content.Get<Texture>("colourblocks/howto/" + name));

    public void Show(string name)
    {
        Get<Image>().Picture = howToElements[name];
        Object.Parent!.Active = true;
    }

    public void Hide() => Object.Parent!.Active = false;
}
