/*
 * Checks that code prepared by Precompiler runs for the first time without the runtime compiling
 * anything, by comparing the thread's count of compiled methods before and after a call.
 */
using System.Runtime;
using Playhouse.Engine.Platform;

namespace Playhouse.Tests.Core;

public class PrecompilerTests
{
    [Fact]
    public void A_first_call_compiles_nothing_not_even_the_lists_of_its_own_structs()
    {
        var compiler = new Precompiler();
        compiler.Compile([typeof(Dealer)]);
        compiler.FollowCalls();
        var before = JitInfo.GetCompiledMethodCount(currentThread: true);
        var count = Dealer.Deal(2);
        // Read before the assertion, whose own compilation would otherwise be counted.
        var compiled = JitInfo.GetCompiledMethodCount(currentThread: true) - before;
        Assert.Equal((1, 0), (count, compiled));
    }

    readonly record struct Card(long Number, double Turn);

    static class Dealer
    {
        /// <summary>Operands of every length stand before the calls.</summary>
        public static int Deal(int round)
        {
            var number = round switch { 0 => 7, 1 => 300, 2 => 5_000_000_000, 3 => 9, _ => 0 };
            // A list of a struct needs compiled code of its own, whereas lists of reference types
            // share theirs.
            List<Card> cards = [];
            cards.Add(new(number, 0.5));
            return cards.ToArray().Length;
        }
    }
}
