using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>The page on which a parent finds the privacy policy and withdraws the consent.</summary>
public sealed class ZVGDPRSettings() : Translated("settings", Rotations.Consent)
{
    const string StartScene = "PrePostAd";

    /// <summary>What knows the player's age lives as long as the run; the start scene makes it anew.</summary>
    static readonly string[] keptObjects = ["ZelvoraAdsManager", "ZelvoraVideoAds", GlobalVariables.ObjectName];

    readonly Bystanders bystanders = new(quitMenu.ObjectName);

    public required SceneObject backgroundPanel, Menu, withdrawPanel, privacyPanel;

    protected override string Prefix => "ZVGDPRSettings: ";

    public void activateSettings()
    {
        if (backgroundPanel.Active || Way.IsTaken) return;
        Say("activateSettings");
        bystanders.Hide();
        ShowTexts();
        ShowMenu();
        backgroundPanel.Active = true;
    }

    public void ShowMenu() => ShowOnly(Menu);

    public void activatePrivacyPanel() => ShowOnly(privacyPanel);

    public void activateWithdrawPanel() => ShowOnly(withdrawPanel);

    public void exit()
    {
        bystanders.BringBack();
        ShowOnly(null);
        backgroundPanel.Active = false;
    }

    /// <summary>Closes the page and opens the privacy policy.</summary>
    public void Leave()
    {
        exit();
        PrivacyPage.Open();
    }

    /// <summary>Withdraws the consent: the game begins again as on its first start.</summary>
    public void OnClick()
    {
        if (!Way.IsFreeFor(StartScene)) return;
        foreach (var name in keptObjects) Scenes.Find(name)?.GiveBack();
        foreach (var key in (string[])[AgeKeys.Pick, AgeKeys.Decision, AgeKeys.AgeTag, AgeKeys.BirthYear]) Run.Prefs.Delete(key);
        Run.Prefs.Save();
        Way.To(StartScene, doors: false);
    }

    protected override string ElementOf(string label) => label == "wdTitleMenu" ? "wdTitle" : label;

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Dialog, TakeBackKey);

    bool TakeBackKey()
    {
        if (!backgroundPanel.Active) return false;
        if (Menu.Active) exit();
        else ShowMenu();
        return true;
    }

    void ShowOnly(SceneObject? shown)
    {
        Run.Graphics.Dissolve();
        foreach (var view in (SceneObject[])[Menu, withdrawPanel, privacyPanel]) view.Active = view == shown;
    }
}
