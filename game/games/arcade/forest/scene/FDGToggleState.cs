using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>On the picture of a button: switches the tips on and off. The picture is pale while they are off.</summary>
public sealed class FDGToggleState : Component
{
    const float Pale = 0.5f;

    float currentState;

    public void ToggleState()
    {
        currentState = 1 - currentState;
        FDGGameController.Instance.ToggleTips((int)currentState);
        SetState();
    }

    protected override void Wake()
    {
        currentState = Run.Prefs.GetFloat(Tips.Wanted, 1) == 1 ? 1 : 0;
        SetState();
    }

    void SetState()
    {
        Run.Prefs.SetFloat(Tips.Wanted, currentState);
        var picture = Get<Image>();
        picture.Tint = picture.Tint.Fade(currentState == 1 ? 1 : Pale);
    }
}
