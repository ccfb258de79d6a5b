using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Helpers;

/// <summary>A window with buttons for what a component can do and no scene of the game asks of it: calls without a value, by name.</summary>
sealed class CallWindow(string title, Func<Component?> receiver, params string[] calls) : Component
{
    const int Columns = 2;
    const float Wide = 330, High = 44; // pixels

    Area place = new(12, 220, 0, 0);

    protected override void DrawGui()
    {
        place = Gui.BeginWindow(title.GetHashCode(), place, title);
        foreach (var row in calls.Chunk(Columns))
        {
            Gui.BeginRow();
            foreach (var call in row)
                if (Gui.Button(call, Wide, High)) receiver()?.Call(call);
            Gui.EndRow();
        }
        Gui.EndWindow();
    }
}
