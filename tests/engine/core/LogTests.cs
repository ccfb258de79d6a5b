/*
 * Checks that a Log whose writer throws on each call neither passes the exception on nor loses the
 * recorded error.
 */
using Playhouse.Engine;

namespace Playhouse.Tests.Core;

public sealed class LogTests
{
    [Fact]
    public void Output_that_cannot_be_written_ends_no_game()
    {
        var log = new Log(static _ => throw new IOException("No space left on device"));
        log.Info("scene");
        log.Error("broken");
        Assert.Equal(["broken"], log.Errors);
    }
}
