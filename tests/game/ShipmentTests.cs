/*
 * Checks how Shipment.FirstDamage compares a folder with the lengths in its files.txt: null for an
 * intact copy, otherwise a sentence that names the file.
 */
using Playhouse.Game;
using Playhouse.Tests.Core;

namespace Playhouse.Tests;

public sealed class ShipmentTests : InFolder
{
    [Theory]
    [InlineData("settings.json", "{ }\r\n", null)] // as a publisher's editor leaves it
    [InlineData("settings.json", "", "settings.json is damaged")]
    [InlineData("picture.png", "12345", null)]
    [InlineData("picture.png", "1234", "picture.png is damaged")]
    public void People_may_write_into_a_published_copy_but_a_disk_may_not_cut_it(string name, string now, string? damage)
    {
        // Five is the promised length: "12345" has it, and so has "{ }" with its line end.
        File.WriteAllText(Path.Combine(folder, "files.txt"), $"1\r\n5 {name}\r\n");
        File.WriteAllText(Path.Combine(folder, name), now);
        Assert.Equal(damage, Shipment.FirstDamage(folder));
    }

    [Fact]
    public void A_list_that_cannot_be_read_is_told_too()
    {
        // FileShare.None locks the list until the stream is disposed, after the assertion.
        using var taken = new FileStream(Path.Combine(folder, "files.txt"), FileMode.Create, FileAccess.Write, FileShare.None);
        Assert.Equal("files.txt cannot be read", Shipment.FirstDamage(folder));
    }
}
