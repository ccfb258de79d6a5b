using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The street's models; beside each lies one with rough forms of the same things, for the distance and for shadows.</summary>
static class Models
{
    const string Rough = "_far";

    /// <summary>A thing with all that hangs on it. Far away its rough form is shown.</summary>
    public static SceneObject Take(string model, string thing)
    {
        var (fine, rough) = (ModelTree.Read(model, thing), ModelTree.Read(model + Rough, thing));
        foreach (var (part, light) in fine.Tree().Zip(rough.Tree()))
            if (part.Find<MeshVisual>() is { } look) look.Far = light.Find<MeshVisual>()?.Mesh;
        return fine;
    }

    /// <summary>A thing of a town of which some parts move: lines sway, and wheels turn with cabins that stay upright.</summary>
    public static SceneObject Moving(string model, string thing)
    {
        var made = Take(model, thing);
        foreach (var part in made.Children)
        {
            var moves = new ClipPlayer(part.Name.EndsWith("wheel", StringComparison.Ordinal) ? Antics.Spin : Antics.Sway) { Loops = true };
            part.Components.Add(moves);
            part.Components.Add(new PerformanceDeactivator { isAnimation = true, myAnimation = moves });
            foreach (var cabin in part.Children) cabin.Components.Add(new RotationZero());
        }
        return made;
    }
}
