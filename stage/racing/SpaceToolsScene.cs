using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Racing.SpaceRacer;

namespace Playhouse.Stage.Racing;

/// <summary>The space race with two tools: C gives everything back to the shop, and while A is held the ship weaves by itself.</summary>
sealed class SpaceToolsScene : Scene
{
    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects() => [.. new SpaceRacerScene().Objects(), new("Tools") { Components = { new Tools() } }];

    sealed class Tools : Component
    {
        protected override void Update()
        {
            if (Run.Input.Down(Key.C)) GameSpaceRacerManager.Instance.ClearInventory();
            var ship = GameSpaceRacerManager.Player;
            (ship.aisteer, ship.aisteering) = (Run.Input.Held(Key.A), MathF.Sin(2 * Time.Now));
        }
    }
}
