namespace Playhouse.Game.Games.Match3;

/// <summary>A sugar cube. Nothing breaks it; it leaves the board when it rests in a sugar-drop cell.</summary>
public sealed class SugarChip : Chip
{
    public SugarChip(Session session) : base(session, SugarId) => destroyable = false;

    public override string chipType => nameof(SugarChip);

    internal override void Update(float seconds)
    {
        base.Update(seconds);
        if (destroing || move || !IsInPlace || !Cell!.sugarDropSlot) return;
        destroyable = true;
        session.targetSugarDropsCount--;
        DestroyChip();
    }

    protected override IEnumerable<Pause> DestroyChipFunction() => Crumble(0.2f);
}
