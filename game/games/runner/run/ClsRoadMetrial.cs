using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Runner;

/// <summary>One set of road pictures.</summary>
public sealed class ClsRoadMetrial
{
    public List<Texture> Materials = [];
}
