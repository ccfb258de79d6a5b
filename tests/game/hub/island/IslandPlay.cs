using Playhouse.Game.Hub.Island;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Hub.Island;

/// <summary>The island just after it was entered; in the end no error may have been logged.</summary>
public abstract class IslandPlay : IDisposable
{
    protected readonly Player player = new("Island", new() { Width = 960, Height = 540 });

    protected IslandPlay() => player.Seconds(0.1);

    protected GameManager Manager => player.The<GameManager>();

    public void Dispose()
    {
        Assert.Equal(0, player.Run.Log.ErrorCount);
        player.Dispose();
        GC.SuppressFinalize(this);
    }
}
