using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>The arrows, or W A S D, push a paddle like a finger: that of the second player, who has no mouse, else that of the only one.</summary>
/// <param name="hint">A picture of the keys, for two who have not found them yet.</param>
public sealed class KeyFinger(SceneObject hint) : Component
{
    const int Number = 100; // no other finger has it
    const float Speed = 26; // units a second

    ButtonPlayer? pushed;
    bool isKnown;

    protected override void Update()
    {
        isKnown |= GameTable.Instance.PlayerButtons[1].IsHeld;
        hint.Active = !isKnown && Game.Instance is { gameMode: Game.Mode.TwoPlayers, gameState: Game.State.GameStarted };
        var way = new Vector2(Held(Key.Right, Key.D) - Held(Key.Left, Key.A), Held(Key.Up, Key.W) - Held(Key.Down, Key.S));
        if (way == Vector2.Zero || !Game.Instance.IsPlaying)
        {
            pushed?.TouchOnUp(new(Number, default));
            pushed = null;
            return;
        }
        var player = GameTable.Instance.PlayerButtons[Game.Instance.gameMode == Game.Mode.TwoPlayers ? 1 : 0];
        if (pushed == null && player.IsHeld) return; // keys take no paddle out of a hand
        var eye = GameTable.Instance.View;
        var onTable = Vector3.Normalize(eye.Right * way.X + eye.Up * way.Y);
        var touch = new InputTouch(Number, new Vector3(player.Place, 0) + onTable * Speed * Time.Delta);
        if (pushed == null) player.TouchOnDown(touch);
        else player.TouchOnDrag(touch);
        pushed = player;
    }

    static int Held(Key key, Key other) => Run.Input.Held(key) || Run.Input.Held(other) ? 1 : 0;
}
