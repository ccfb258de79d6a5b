using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>What a thing is besides its tag.</summary>
public sealed class ExtraTages : Component
{
    public const string Ramp = "Ramp";

    public List<string> Tages = [];
}
