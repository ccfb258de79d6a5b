/*
 * The "Endless Terrain" scene is tested here through the two factories of its WorldFactoryForward,
 * one for road pieces and one for the things beside them. Each factory keeps what is in use in
 * terrainsList and what waits to be used again in terrainsListToDel, and most checks compare the
 * sizes of these two lists.
 */
using Playhouse.Stage.Play;
using Playhouse.Stage.Runner;

namespace Playhouse.Tests.Games.Runner;

public sealed class TerrainTests
{
    [Fact]
    public void Pieces_follow_each_other_end_to_end_in_their_order_and_are_used_again_with_all_that_stands_on_them()
    {
        using var player = new Player("Endless Terrain");
        player.Updates(2);
        var world = player.The<WorldFactoryForward>();
        var pieces = world.terrainElementFactory;
        // The pieces lie 40 apart, and after the third the order starts again with "homes".
        Assert.Equal([("homes", 20), ("shops", 60), ("park", 100), ("homes", 140)],
            pieces.terrainsList.Select(static piece => (piece.Object.Name, (int)piece.Object.WorldPosition.Z)));
        Assert.Equal(24, world.uniqueElementFactory.terrainsList.Count);

        player.Seconds(12);
        var made = Count();
        player.Seconds(30);
        // Objects only move between the lists, so an equal sum after 30 more seconds shows that no
        // new ones were made.
        Assert.Equal(made, Count());
        Assert.InRange(pieces.terrainsList.Count, 4, 5);

        int Count() => pieces.terrainsList.Count + pieces.terrainsListToDel.Count
            + world.uniqueElementFactory.terrainsList.Count + world.uniqueElementFactory.terrainsListToDel.Count;
    }

    [Fact]
    public void An_unknown_name_is_logged_and_leaves_the_street_as_it_is()
    {
        using var player = new Player("Endless Terrain");
        player.Updates(2);
        var factory = player.The<WorldFactoryForward>().terrainElementFactory;
        Assert.Null(factory.GetNewObjectWithName("moon"));
        Assert.Equal(4, factory.terrainsList.Count);
        factory.ReStart();
        Assert.Equal("shops", factory.GetNewObjectWithName("shops")!.Name);
        // The restart puts all four pieces aside; asking for "shops" takes one back, which leaves
        // 1 in use and 3 waiting.
        Assert.Equal((1, 3), (factory.terrainsList.Count, factory.terrainsListToDel.Count));
    }

    [Fact]
    public void A_factory_without_a_list_makes_more_of_what_stands_there()
    {
        using var player = new Player("Endless Terrain");
        player.Updates(2);
        var things = player.The<WorldFactoryForward>().uniqueElementFactory;
        var names = things.terrainsList.Select(static thing => thing.Object.Name).ToHashSet();
        // With no list of names to follow, the new thing must repeat a kind already standing
        // there, and it raises the 24 to 25.
        Assert.Contains(things.GetNewObject()!.Name, names);
        Assert.Equal(25, things.terrainsList.Count);
    }

    [Fact]
    public void A_street_with_gaps_in_its_list_goes_on_for_ever()
    {
        using var player = new Player("Endless Terrain");
        var world = player.The<WorldFactoryForward>();
        (world.RoadTerrains, world.roadTerrainsNames) = ("homes, shops", []);
        player.Seconds(60);
        Assert.Equal(0, player.Run.Log.ErrorCount);
        var pieces = world.terrainElementFactory;
        // A piece put aside twice could later be handed out twice, so no entry may occur more than
        // once.
        Assert.Equal(pieces.terrainsListToDel.Count, pieces.terrainsListToDel.Distinct().Count());
        Assert.InRange(player.The<MoveForward>().Object.WorldPosition.Z - world.GetCurTerrainEnd().Z, -60, 60);
    }
}
