using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Shows one of several pictures, another on each visit.</summary>
public sealed class RandomSprite(Texture[] sprites) : Component
{
    protected override void Start()
    {
        Get<Sprite>().Picture = Random.Pick(sprites);
        Remove();
    }
}
