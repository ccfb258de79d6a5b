/*
 * Builds the gift box from a box and a lid, each a paper mesh with a ribbon model, and wraps both
 * in one of three papers.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A wrapped box with a lid, about a metre high.</summary>
static class GiftBox
{
    /// <summary>
    /// The order matters: AddRandomTexture stores an index into this list, and GiftManager uses it
    /// to pick the same paper.
    /// </summary>
    public static IEnumerable<Texture> Papers =>
        new[] { "wrap_stars", "wrap_dots", "wrap_stripes" }.Select(static name => Run.Current.Content.Get<Texture>("runner/" + name));

    public static SceneObject Make() => new("gift")
    {
        Children =
        {
            Part("Box", 0.37f, Toy.Box(new(0.9f, 0.7f, 0.9f), 0.08f), "bands"),
            Part("Lid", 0.8f, Toy.Box(new(1, 0.24f, 1), 0.07f), "bow"),
        },
    };

    /// <summary>What of a box is paper.</summary>
    public static List<MeshVisual> Paper(SceneObject box) => [.. box.Children.Select(static part => part.Get<MeshVisual>())];

    public static void Wrap(List<MeshVisual> parts, Texture paper)
    {
        var material = new Material { Texture = paper };
        foreach (var part in parts) part.Materials = [material];
    }

    /// <summary>
    /// The ribbon is a child of its part, so it moves along, and Paper, which takes only the direct
    /// children's meshes, leaves it unwrapped.
    /// </summary>
    static SceneObject Part(string name, float height, Mesh paper, string ribbon) => new(name)
    {
        Position = new(0, height, 0), Components = { new MeshVisual(paper) }, Children = { Models.Take(PrizeTent.Model, ribbon) },
    };
}
