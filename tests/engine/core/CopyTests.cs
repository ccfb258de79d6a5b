/*
 * Checks that copying a template also copies what its delegates captured: a lambda on a copy works
 * on the copy's own objects, while objects outside the template and the list of results stay
 * shared.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Tests.Core;

public class CopyTests
{
    sealed class Bell : Component
    {
        public Action? Rung;
        public readonly Dictionary<string, SceneObject> Parts = [];
    }

    [Fact]
    public void The_lambdas_of_a_copy_mean_the_copy_and_share_what_lies_outside()
    {
        var heard = new List<string>();
        var outside = new SceneObject("Outside");
        var lamp = new SceneObject("Lamp");
        var bell = new Bell { Rung = () => lamp.Name = "Lit", Parts = { ["lamp"] = lamp } };
        SceneObject[] flags = [new("Flag")];
        // Each pass captures its own flag besides the common lamp and flags, and all of these must
        // still agree in the copy. The first handler renames the lamp, so this one reads "Lit".
        foreach (var flag in flags) bell.Rung += () => heard.Add($"{flag.Parent!.Name} {lamp.Name} {flags[0] == flag} {outside.ActiveInTree}");
        var template = new SceneObject("House") { Components = { bell }, Children = { lamp, flags } };
        using var run = TestRun.Of(outside);

        var copy = template.Copy();
        copy.Get<Bell>().Rung!();
        template.Copy().Get<Bell>().Rung!();
        Assert.Equal(["House(Clone) Lit True True", "House(Clone) Lit True True"], heard);
        Assert.Equal("Lamp", lamp.Name);
        Assert.Same(copy.Child("Lit"), copy.Get<Bell>().Parts["lamp"]);
        Assert.Throws<InvalidOperationException>(() => copy.Copy());
    }
}
