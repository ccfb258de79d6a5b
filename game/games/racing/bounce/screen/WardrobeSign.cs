using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>Covers a button as long as it changes the costume.</summary>
public sealed class WardrobeSign : Component
{
    protected override void Update() => Get<Visual>().Enabled = PB_GameController.Instance.CanDress;
}
