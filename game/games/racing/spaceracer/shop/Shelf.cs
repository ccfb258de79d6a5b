using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>The cards of the store: fewer in a row, and larger, while the picture is upright.</summary>
public sealed class Shelf : Component
{
    const int InWideRow = 4, InUprightRow = 3;
    const float Purse = 300, Height = 1264, Largest = 1.36f; // canvas units of what is above and of the upright shelf; times

    protected override void SwitchedOn() => Update();

    protected override void Update()
    {
        var isUpright = !Run.Screen.IsWide;
        Get<Stack>().Columns = isUpright ? InUprightRow : InWideRow;
        var room = Object.GetAbove<Canvas>().Size.Y - Purse;
        Object.Scale = new(isUpright ? Math.Clamp(room / Height, 1, Largest) : 1);
    }
}
