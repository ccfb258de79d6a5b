using System.Globalization;
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Racing;

/// <summary>Places a marker where a record was kept: in the preferences, or in a small text file that a developer can write by hand.</summary>
sealed class SaveLoad : Component
{
    public bool useplayerprefs { get; init; }

    /// <summary>The preference, or the file's name.</summary>
    public string recordstring { get; init; } = "";
    public string filename { get; init; } = "";

    public required SceneObject RecordPosition { get; init; }

    public Vector3 savedposition { get; private set; }

    static string Folder => Path.Combine(Run.Settings.DataFolder ?? Path.GetTempPath(), "Resources");

    string File => Path.Combine(Folder, Path.GetFileName(filename));

    /// <summary>What the file says; the origin, without a marker, where there is none or it is damaged.</summary>
    public Vector3 LoadedRecord()
    {
        if (!System.IO.File.Exists(File)) return default;
        var pieces = System.IO.File.ReadAllText(File).Split('\n')[0].Split(',');
        if (pieces.Length < 3 || !(Read(pieces[0], out var x) && Read(pieces[1], out var y) && Read(pieces[2], out var z)))
        {
            Log.Error($"the record in {File} is damaged: three numbers with \",\" between them were expected");
            return default;
        }
        Mark(new(x, y, z));
        return new(x, y, z);
    }

    public void WriteRecord(float x, float y, float z)
    {
        if (!useplayerprefs)
        {
            Directory.CreateDirectory(Folder);
            System.IO.File.WriteAllText(File, string.Create(CultureInfo.InvariantCulture, $"{x},{y},{z}"));
            return;
        }
        Run.Prefs.SetInt(recordstring, 1);
        Run.Prefs.SetFloat(recordstring + "X", x);
        Run.Prefs.SetFloat(recordstring + "Y", y);
        Run.Prefs.SetFloat(recordstring + "Z", z);
    }

    protected override void Start()
    {
        if (!useplayerprefs) savedposition = LoadedRecord();
        else if (Run.Prefs.Has(recordstring))
        {
            savedposition = new(Run.Prefs.GetFloat(recordstring + "X"), Run.Prefs.GetFloat(recordstring + "Y"), Run.Prefs.GetFloat(recordstring + "Z"));
            Mark(savedposition);
        }
    }

    static bool Read(string text, out float number) => float.TryParse(text, CultureInfo.InvariantCulture, out number) && float.IsFinite(number);

    void Mark(Vector3 at) => RecordPosition.Copy(at, Object.Rotation);
}
