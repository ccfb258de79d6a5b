/*
 * Checks how glTF models are read, moved and copied, without drawing them. Glb wraps a JSON text
 * and an array of numbers into a binary file in memory, which ModelFile.Read turns into forms,
 * nodes and clips. The tests then compare poses, mesh identity and bone places with values worked
 * out by hand.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Graphics;

public class ModelTests
{
    /// <summary>An arm that stands one metre towards the viewer, carries a triangle that faces the viewer, and swings within a second.</summary>
    static readonly byte[] swing = Glb("""
        {"nodes":[{"name":"Arm","translation":[0,0,1],"children":[1]},{"name":"Hand","translation":[0,0,2],"mesh":0}],
        "meshes":[{"extras":{"targetNames":["Open"]},"primitives":[{"attributes":{"POSITION":0,"NORMAL":1},"indices":2,"targets":[{"POSITION":1}]}]}],
        "animations":[{"name":"Swing","samplers":[{"input":3,"output":4},{"input":3,"output":5},{"input":3,"output":3,"interpolation":"STEP"}],
        "channels":[{"sampler":0,"target":{"node":0,"path":"translation"}},{"sampler":1,"target":{"node":0,"path":"rotation"}},
        {"sampler":2,"target":{"node":1,"path":"weights"}}]}],
        "accessors":[{"bufferView":0,"componentType":5126,"count":3,"type":"VEC3"},
        {"bufferView":0,"byteOffset":36,"componentType":5126,"count":3,"type":"VEC3"},
        {"bufferView":0,"byteOffset":72,"componentType":5125,"count":3,"type":"SCALAR"},
        {"bufferView":0,"byteOffset":84,"componentType":5126,"count":2,"type":"SCALAR","max":[1]},
        {"bufferView":0,"byteOffset":92,"componentType":5126,"count":2,"type":"VEC3"},
        {"bufferView":0,"byteOffset":116,"componentType":5126,"count":2,"type":"VEC4"}],
        "bufferViews":[{"buffer":0,"byteLength":148}]}
        """,
        0, 0, 0, 1, 0, 0, 0, 1, 0, 0, 0, 1, 0, 0, 1, 0, 0, 1,
            BitConverter.Int32BitsToSingle(0), BitConverter.Int32BitsToSingle(1), BitConverter.Int32BitsToSingle(2),
        0, 1, 0, 0, 1, 4, 0, 1, 0, 0, 0, 1, 0, 0.70710678f, 0, 0.70710678f);

    [Fact]
    public void Models_are_turned_into_the_games_world_and_move()
    {
        // The numbers in swing are positions and normals (36 bytes each), three indices, two
        // times, two translations and two rotations, 148 bytes in all. The third sampler names the
        // times 0 and 1 as its output too, so they double as shape weights.
        var file = ModelFile.Read("swing.glb", swing);
        var model = new Model(file);
        using var run = TestRun.Of(new SceneObject("Figure")
        {
            Position = new(10, 0, 0), Components = { model },
            Children = { new("Spoon") { Position = new(0, 1, 0), Components = { new OnBone("Hand") } } }
        });
        // The file's z is turned about: 1 for Arm and 2 for Hand make 3 towards the viewer, which
        // is -3 in the game. Mirroring one axis would turn triangles inside out, so the indices 0,
        // 1, 2 become 0, 2, 1.
        Assert.Equal(new(10, 0, -3), model.PlaceOf("Hand").Translation);
        Assert.Equal([0u, 2, 1], file.Forms[0].Mesh.Triangles);

        file.Clip("Swing")!.Sample(0.5f, model.Pose);
        // Half way from (0, 0, 1) to (4, 0, 1) is (2, 0, 1), and z is turned about. The weights
        // step instead of blending, so the first value, 0, still holds at 0.5.
        Assert.Equal(new(2, 0, -1), model.Pose.Positions[0]);
        Assert.Equal(0, model.Pose.Shapes[0]);
        // Time 7 lies past the last key at 1, and the clip stays on that key instead of starting
        // over.
        file.Clip("Swing")!.Sample(7, model.Pose);
        Assert.Equal(1, model.Pose.Shapes[0]);
        // OnBone moves the spoon during an update, so the new pose reaches it here. The quarter
        // turn swings Hand's two metres from z to x.
        run.Update();
        var spoon = run.Scenes.Get("Spoon").WorldPosition;
        Assert.True(Vector3.Distance(new(10 + 4 + 2, 1, -1), spoon) < 0.001f, $"a quarter turn from the viewer to the right: {spoon}");
    }

    [Fact]
    public void Numbers_packed_for_publishing_come_back()
    {
        byte[] packed = [.. "PACK"u8, 9, 0, 0, 0, 4, /* up 5, 1, 1 and down 258 */ 10, 2, 2, 3, 0, 0, 0, 2, 77];
        // The steps add up from zero: 5, 6, 7 and 7 - 258 = -251, which as a 16-bit number with
        // the low byte first is 5, 255. The odd last byte, 77, comes through as it is.
        Assert.Equal([5, 0, 6, 0, 7, 0, 5, 255, 77], PackedNumbers.Unpack(packed));
        // Data that does not begin with PACK, such as swing, comes back unchanged.
        Assert.Equal(swing, PackedNumbers.Unpack(swing));
    }

    [Fact]
    public void Trees_of_one_mesh_are_drawn_together()
    {
        var forest = ModelFile.Read("forest.glb", Glb("""
            {"nodes":[{"name":"Left","mesh":0},{"name":"Right","mesh":0}],
            "meshes":[{"primitives":[{"attributes":{"POSITION":0},"indices":1}]}],
            "accessors":[{"bufferView":0,"componentType":5126,"count":3,"type":"VEC3"},
            {"bufferView":0,"byteOffset":36,"componentType":5125,"count":3,"type":"SCALAR"}],"bufferViews":[{"buffer":0,"byteLength":48}]}
            """, 0, 0, 0, 1, 0, 0, 0, 1, 0, 0, BitConverter.Int32BitsToSingle(1), BitConverter.Int32BitsToSingle(2)));
        Assert.Equal([0, 1], forest.Forms.Select(static f => f.Node));
        // It must be the same object, not an equal one.
        Assert.Same(forest.Forms[0].Mesh, forest.Forms[1].Mesh);
    }

    /// <summary>What one figure wears and how it stands is its own business.</summary>
    [Fact]
    public void Copies_share_nothing_that_changes()
    {
        using var run = TestRun.Of();
        var template = new SceneObject("Box") { Components = { new Model(ModelFile.StandIn("box")) } };
        // Both copies stem from one template: a material table or pose array shared between them
        // would carry the changes to second into first.
        var (first, second) = (template.Copy().Get<Model>(), template.Copy().Get<Model>());
        second[""] = new(0x2F80ED);
        second.Pose.Positions[0] = Vector3.One;
        Assert.Equal(new Color(0xF2548B), first[""].Color);
        Assert.Equal(Vector3.Zero, first.Pose.Positions[0]);
    }

    static byte[] Glb(string json, params float[] numbers)
    {
        // A chunk's length must be a multiple of four, so 10 characters become 12 by added spaces.
        // Characters are counted, not bytes, so the JSON has to be plain ASCII.
        var text = Encoding.UTF8.GetBytes(json.PadRight((json.Length + 3) / 4 * 4));
        // Indices travel in the same array as floats that have the integer's bits, so their four
        // bytes arrive unchanged.
        var data = MemoryMarshal.AsBytes(numbers.AsSpan());
        // 28 is the file header of 12 bytes plus two chunk headers of 8 bytes each.
        return [.. "glTF"u8, .. Word(2), .. Word(text.Length + data.Length + 28), .. Word(text.Length),
            .. "JSON"u8, .. text, .. Word(data.Length), .. "BIN\0"u8, .. data];
    }

    static byte[] Word(int value) => BitConverter.GetBytes(value);
}
