using Playhouse.Engine.Routines;

namespace Playhouse.Game.Consent;

/// <summary>What any scene may use; none does at present.</summary>
public sealed partial class RateItAutomatic
{
    const float InstantStart = 3; // seconds

    /// <summary>When it is due at the start, it opens soon.</summary>
    public bool instantStartActive;

    /// <summary>Opens it soon, whatever the baby does.</summary>
    public IEnumerator<Wait> instantStart()
    {
        instantStartStarted = true;
        yield return Wait.RealSeconds(InstantStart);
        activateRating();
    }
}
