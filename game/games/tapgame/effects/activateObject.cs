using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>An effect on a piece: it waits hidden, and its particles are as large as the piece.</summary>
public sealed class activateObject : Component
{
    protected override void Start()
    {
        Object.Active = false;
        Get<Particles>().Size = Object.Parent!.Scale.X;
    }
}
