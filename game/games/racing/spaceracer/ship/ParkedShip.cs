using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>Shows the ship that the next race will be flown with, as long as the main menu is open.</summary>
public sealed class ParkedShip(SceneObject first) : Component
{
    SceneObject? shown, model;

    SceneObject Place => Object.Children[0];

    protected override void Update()
    {
        var isSeen = GameSpaceRacerManager.CurrentState == GameState.InMenus && GameSpaceRacerManager.MenuSystem.CurrentScreen?.Object.Name == "MainMenu";
        if (isSeen == Place.Active && shown is not null) return;
        Place.Active = isSeen;
        if (isSeen) Show(Chosen());
    }

    SceneObject Chosen()
    {
        foreach (var skin in Scenes.AllAny<ShipSkin>())
            if (skin.IsOwned && skin.IsActiveSkin()) return skin.Model;
        return first;
    }

    void Show(SceneObject ship)
    {
        if (ship == shown) return;
        if (model is not null) model.RemoveNow();
        (shown, model) = (ship, ship.Copy(parent: Place));
    }
}
