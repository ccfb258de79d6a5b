using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Gives "_background" the picture of the level that is played.</summary>
public sealed class changeBackground(Skin skin) : Component
{
    protected override void Wake() =>
        Get<Image>().Picture = Run.Content.Get<Texture>(skin.Backgrounds[Level.Of(skin.Kit()).Number]);
}
