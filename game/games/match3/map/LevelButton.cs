using System.Globalization;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>A level on the map. Its number is its place among its siblings.</summary>
public sealed class LevelButton(LevelProfile profile) : Component
{
    public readonly LevelProfile profile = profile;

    /// <summary>The scene's buttons by their numbers.</summary>
    public static Dictionary<int, LevelButton> all => UIServer.main.LevelButtons;

    /// <summary>Canvas units from the top of the map.</summary>
    public float Height => Get<Place>().Offset.Y;

    public static void PlayLevel(int i) => all.GetValueOrDefault(i)?.OnClick();

    public int GetNumber() => Object.Parent!.Children.TakeWhile(sibling => sibling != Object).Count();

    public bool IsLocked() => Object.Find<LevelButtonLocker>()?.IsLocked() ?? false;

    public void OnClick()
    {
        if (CPanel.uiAnimation < 1) LoadLevel();
    }

    public void LoadLevel()
    {
        LevelProfile.main = profile;
        UIServer.main.ShowPage("LevelSelectedPopup");
    }

    /// <summary>Brings the button to the middle when it is open and the next one is not.</summary>
    public void ShowItIfItCurrentLevel()
    {
        if (!IsLocked() && all.TryGetValue(profile.level + 1, out var next) && next.IsLocked()) Object.GetAbove<ScrollView>().Show(Height);
    }

    protected override void Wake()
    {
        profile.level = GetNumber();
        all.Add(profile.level, this);
        Get<Button>().Pressed = OnClick;
        Object.Name = Object.GetBelow<Label>().Text = profile.level.ToString(CultureInfo.InvariantCulture);
    }
}
