using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>A page that speaks the machine's language: every label below it that is named like an element of its screen gets that text.</summary>
/// <param name="screen">Its name in the <see cref="TextTable"/>.</param>
/// <param name="rotation">The languages that <see cref="setLanguage"/> steps through.</param>
public abstract class Translated(string screen, Language[] rotation) : Component
{
    const string Maker = "Zelvora GmbH";

    /// <summary>Writes lines for developers.</summary>
    public bool debugOn;

    public string mylanguage = Language.None, languageISO = "eng";

    /// <summary>The company that the texts name.</summary>
    public string myName = Maker;

    /// <summary>What the lines for developers begin with.</summary>
    protected virtual string Prefix => "Rating: ";

    /// <summary>For checking the texts: shows the next language. One outside the rotation stays.</summary>
    public virtual void setLanguage()
    {
        var at = Array.IndexOf(rotation, new(mylanguage, languageISO));
        if (at < 0) at = Array.IndexOf(rotation, new(mylanguage));
        if (at >= 0) Speak(rotation[(at + 1) % rotation.Length]);
        if (at == rotation.Length - 1) Log.Info("Language rotation done");
        Log.Info("Language: " + mylanguage);
    }

    public void Speak(Language language)
    {
        (mylanguage, languageISO) = language;
        ShowTexts();
    }

    protected override void Wake()
    {
        (mylanguage, languageISO) = Language.Of(Run.Device.Language);
        if (Publisher.Current.Company != "") myName = Publisher.Current.Company;
        else if (Partner.Publishes) myName = Partner.Name;
        Say("My Language " + languageISO);
    }

    protected void ShowTexts()
    {
        var texts = TextTable.Current.For(screen, new(mylanguage, languageISO));
        foreach (var label in Object.AllBelow<FittedLabel>(alsoInactive: true))
            if ((texts.GetValueOrDefault(label.Object.Name) ?? texts.GetValueOrDefault(ElementOf(label.Object.Name))) is { } text)
                label.Show(text.Replace("{company}", myName));
    }

    /// <summary>Some labels repeat the text of another, unless the language has one for them.</summary>
    protected virtual string ElementOf(string label) => label;

    protected void Say(string line)
    {
        if (debugOn) Log.Info(Prefix + line);
    }
}
