using System.Numerics;
using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>What the way back from a mini-game needs to know, kept in the preferences.</summary>
static class ReturnState
{
    const float StrongestGravity = 10_000;

    static readonly Vector3 plainGravity = new(0, -9.81f, 0);

    /// <summary>Whoever leaves a scene with this in its path gets plain gravity.</summary>
    public const string GameFolder = "_Zelvora Game Package";

    /// <summary>Preference: the scene from which the player came.</summary>
    public const string OriginalLevel = "zvgp_originalLevel";

    /// <summary>Notes how things are in the scene that is being left, and clears the way for the next visit's points.</summary>
    public static void Store(string level)
    {
        var run = Run.Current;
        var gravity = run.Physics.Gravity;
        run.Prefs.SetFloat("zvgp_physicsgravityx", gravity.X);
        run.Prefs.SetFloat("zvgp_physicsgravityy", gravity.Y);
        run.Prefs.SetFloat("zvgp_physicsgravityz", gravity.Z);
        if (run.Scenes.Active.Path.Contains(GameFolder)) run.Physics.Gravity = plainGravity;
        run.Prefs.SetInt(Points.AreSet, 0);
        run.Prefs.SetText(OriginalLevel, level);
        run.Prefs.SetText("zvgp_originalOrientation", Zelvora_Orientation.OfActiveScene switch
        {
            ZGP_OrientationType.Portrait => "portrait",
            ZGP_OrientationType.Landscape => "landscape",
            _ => "both",
        });
        run.Prefs.Save();
    }

    public static void RestoreGravity()
    {
        var run = Run.Current;
        var stored = new Vector3(
            run.Prefs.GetFloat("zvgp_physicsgravityx"), run.Prefs.GetFloat("zvgp_physicsgravityy"), run.Prefs.GetFloat("zvgp_physicsgravityz"));
        if (stored != Vector3.Zero) run.Physics.Gravity = stored.Length() <= StrongestGravity ? stored : plainGravity;
    }
}
