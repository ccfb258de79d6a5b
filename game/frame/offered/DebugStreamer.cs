using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Frame;

/// <summary>Shows the last lines that anybody added to <see cref="Write"/> in a corner of the picture.</summary>
public sealed class DebugStreamer : OnePerScene<DebugStreamer>
{
    const int MostWaiting = 200;
    const int InFrontOfAll = -999_999_990;
    const string Pattern = "-\\|/";
    const int pixelOffset = 5;

    static readonly TextStyle style = new() { Size = 16, Color = Palette.Green };
    static readonly PerRun<List<string>> waiting = new(static () => []);

    readonly List<string> messageHistory = [];
    int patternIndex;

    /// <summary>Also shows the lines on a plate over the upper third of the picture.</summary>
    public bool showOverlay;

    /// <summary>Tells repeated lines apart by a sign that turns.</summary>
    public bool showLineMovement;

    public Anchor anchorAt = Anchor.BottomLeft;
    public int numberOfLines = 5;

    /// <summary>What is shown, the newest line last.</summary>
    public string displayText = "";

    /// <summary>Lines that wait to be shown; emptied in every frame.</summary>
    public static List<string> messages => waiting.Value;

    /// <summary>Adds a line. Without a streamer the oldest lines are dropped in time.</summary>
    public static void Write(string line)
    {
        if (messages.Count == MostWaiting) messages.RemoveAt(0);
        messages.Add(line);
    }

    protected override void Wake()
    {
        base.Wake();
        Object.Keep();
    }

    protected override void Update()
    {
        if (messages.Count == 0) return;
        foreach (var line in messages)
        {
            messageHistory.Add(showLineMovement ? line + "\t" + Pattern[patternIndex] : line);
            patternIndex = (patternIndex + 1) % Pattern.Length;
        }
        messages.Clear();
        messageHistory.RemoveRange(0, Math.Max(0, messageHistory.Count - numberOfLines));
        displayText = string.Join('\n', messageHistory);
    }

    protected override void DrawGui()
    {
        var gui = Run.Gui;
        gui.Depth = InFrontOfAll;
        if (showOverlay) gui.TextArea(new(0, 0, gui.Width, gui.Height / 3), displayText, style);
        gui.Label(new Area(pixelOffset, pixelOffset, gui.Width - 2 * pixelOffset, gui.Height - 2 * pixelOffset), displayText, anchorAt, style);
    }
}
