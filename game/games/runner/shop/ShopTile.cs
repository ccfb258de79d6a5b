using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A tile of a shop: shows its thing, with a lock until it is bought and a star while it is chosen.</summary>
public sealed class ShopTile : Component
{
    public required ShopPage Page;
    public int Number;
    public required SceneObject Lock, SelectedObject, Frame;

    protected override void SwitchedOn()
    {
        Page.Changed += Refresh;
        Refresh();
    }

    protected override void SwitchedOff() => Page.Changed -= Refresh;

    void Refresh()
    {
        Lock.Active = !Page.Owned.Has(Number);
        SelectedObject.Active = Page.Owned.Chosen == Number;
        Frame.Active = Page.Shown == Number;
    }
}
