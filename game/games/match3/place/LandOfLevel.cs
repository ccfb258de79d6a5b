using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Shows, behind the board, the land in which the level lies on the map.</summary>
public sealed class LandOfLevel(Skin skin) : Component
{
    readonly Texture[] lands = [.. skin.LandsBeginAt.Select((_, land) => Run.Content.Get<Texture>($"match3/{skin.Name}/land_{land}"))];

    protected override void LateUpdate()
    {
        var level = SessionAssistant.main.Session?.Profile.level ?? 1;
        var land = lands.Length - 1;
        while (land > 0 && skin.LandsBeginAt[land] > level) land--;
        Get<Sprite>().Picture = lands[land];
    }
}
