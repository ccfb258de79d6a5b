namespace Playhouse.Game.Consent;

/// <summary>Asks for the year of birth in the machine's language.</summary>
public sealed class AgeText() : Translated("age", Rotations.Age)
{
    protected override void Start() => ShowTexts();
}
