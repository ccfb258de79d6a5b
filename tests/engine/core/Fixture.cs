/*
 * Gives the engine tests a run with an open scene, a temporary folder and a component that records
 * its callbacks. Tests build objects, pass them to TestRun.Of, step frames with Updates and
 * compare the recorded lines with the expected order.
 */
using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Tests.Core;

/// <summary>A scene written in place.</summary>
sealed class TestScene(Func<IEnumerable<SceneObject>> objects) : Scene
{
    public override IEnumerable<SceneObject> Objects() => objects();
}

/// <summary>Tests with a folder of their own, which goes with them.</summary>
public abstract class InFolder : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so no two tests share a folder.
    /// </summary>
    protected readonly string folder = Directory.CreateTempSubdirectory("playhouse").FullName;

    public void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }
}

static class TestRun
{
    /// <summary>A run whose first scene "Test" is open and has started.</summary>
    public static Run Of(params SceneObject[] objects)
    {
        var run = new Run(new()
        {
            Scenes =
            {
                { "Test", 1, "Tests/Test", () => new TestScene(() => objects) },
                { "Other", 2, "Tests/Other", () => new TestScene(() => [new("In Other")]) },
                { "Broken", 3, "Tests/Broken", () => new TestScene(() => throw new InvalidOperationException("no picture")) },
            },
        });
        // The load takes effect in the update that follows. Active objects have then woken and
        // been switched on, but Start waits for the caller's next update.
        run.Scenes.Load("Test");
        run.Update();
        return run;
    }

    public static void Updates(this Run run, int count)
    {
        for (var i = 0; i < count; i++) run.Update();
    }
}

/// <summary>Writes down which of its calls came when.</summary>
class Diary(List<string> lines, string name = "") : Component
{
    /// <summary>
    /// Diaries that are given the same list write one common sequence, in which the name in front
    /// tells them apart.
    /// </summary>
    protected void Note(string text) => lines.Add(name + text);

    protected internal override void Wake() => Note("wake");
    protected internal override void Start() => Note("start");
    protected internal override void PhysicsUpdate() => Note("physics");
    protected internal override void Update() => Note("update");
    protected internal override void Animate() => Note("animate");
    protected internal override void LateUpdate() => Note("late");
    protected internal override void SwitchedOn() => Note("on");
    protected internal override void SwitchedOff() => Note("off");
    protected internal override void WhenRemoved() => Note("gone");
}
