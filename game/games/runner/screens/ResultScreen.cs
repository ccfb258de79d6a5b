using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>What a run has brought. It may offer something new to buy, and leads on.</summary>
public abstract class ResultScreen : Component
{
    public Label CurrentScore = new();

    /// <summary>Shown, and hidden, when the screen opens.</summary>
    public List<SceneObject> EnableObject = [], DisableObject = [];

    /// <summary>Offers to buy something.</summary>
    public CharacterSelectionPopup CharactersS = null!, CarS = null!;

    /// <summary>What happens when nobody chooses.</summary>
    public abstract void GoOn();

    public void MainMenue() => Leave("MainMenue");

    protected static void Leave(string scene) => Way.To(scene, withBreak: true);

    /// <summary>Either panel is asked first; one offer is enough.</summary>
    protected void Offer()
    {
        var karts = Random.Next(2) == 1;
        if (!(karts ? CarS : CharactersS).CheckIfHaveMOneyToBuyCoins()) (karts ? CharactersS : CarS).CheckIfHaveMOneyToBuyCoins();
    }

    protected void Open()
    {
        CurrentScore.Set((int)MyCharacter.MetersRun);
        foreach (var item in EnableObject) item.Active = true;
        foreach (var item in DisableObject) item.Active = false;
    }
}
