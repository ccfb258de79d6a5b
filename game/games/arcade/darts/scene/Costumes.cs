/*
 * Dresses tent, wheel and clown for the level. Wake puts on the first costume; after that Update
 * compares the level's costume with the worn one and, when they differ, runs a change of 0.7
 * seconds in which Wear mixes the two looks frame by frame.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>Every second level brings another tent, another wheel and another clown.</summary>
/// <param name="level">Counted from 1.</param>
public sealed class Costumes(SceneObject wheel, SceneObject clown, Func<int> level) : Component
{
    const int LevelsEach = 2;
    const float ChangeTime = 0.7f; // seconds

    static readonly Costume[] all =
    [
        new("tent", 0xE8404F, 0x8FD3F4, Palette.Violet, Palette.Orange, "hat_bowler"),
        new("sea", 0x2F80ED, 0xFFD98A, 0xF26B5B, 0x2FA8C9, "hat_sailor"),
        new("night", 0xF2A93B, 0xB7A2F0, 0x3E57C4, 0xF27BB0, "hat_cone"),
        new("wood", 0x3DA35D, 0xFFB3A0, 0xE0434F, 0x8A5430, "hat_crown"),
        new("sweets", 0xF2548B, 0xA5E8D0, 0x27A892, 0xB14FD8, "hat_cone"),
    ];

    readonly Texture[] tents = [.. all.Select(static look => Run.Content.Get<Texture>("darts/" + look.Tent))];
    readonly Image old = new() { Fit = Fit.Cover }, cloth = new() { Fit = Fit.Cover };
    int worn;
    /// <summary>
    /// Begins as if a change were over, so Update leaves things alone until the costume differs.
    /// </summary>
    float changed = ChangeTime;

    /// <summary>Lies behind everything, and carries this component.</summary>
    public SceneObject Tent => new("Tent")
    {
        Components = { new Canvas { Depth = -1 }, this },
        Children = { new("Old cloth") { Components = { old } }, new("Cloth") { Components = { cloth } } },
    };

    protected override void Wake() => Wear(0, 0, 1);

    protected override void Update()
    {
        // Whole division: levels 1 and 2 give 0, 3 and 4 give 1. It is not wrapped here: level 11
        // gives 5, which reaches Wear as 5 % 5 = 0.
        var wanted = (level() - 1) / LevelsEach;
        if (wanted != worn) (worn, changed) = (wanted, 0);
        if (changed >= ChangeTime) return;
        changed += Time.Delta;
        // The look before is taken from the row; adding all.Length keeps its index from going
        // below 0, so worn 0 gives 4.
        Wear((worn + all.Length - 1) % all.Length, worn % all.Length, Math.Min(1, changed / ChangeTime));
    }

    /// <param name="part">Of the way from one to the other.</param>
    void Wear(int before, int now, float part)
    {
        var (from, to) = (all[before], all[now]);
        (old.Picture, cloth.Picture, cloth.Tint) = (tents[before], tents[now], Color.White.Fade(part));
        // Math.Min brings the last step to exactly 1, so this runs once at the end of a change,
        // and once from Wake.
        if (part == 1) tents[(now + 1) % all.Length].Foresee();
        Dye(wheel, from.Rim, to.Rim, "wheel_rim");
        Dye(wheel, from.Field, to.Field, "wheel_field");
        Dye(clown, from.Suit, to.Suit, "suit", "sleeve_left", "sleeve_right");
        Dye(clown, from.Hair, to.Hair, "hair");
        // Hats switch at the first step, not by part. One that stands in the row twice gets the
        // same answer both times.
        foreach (var (_, _, _, _, _, hat) in all) Part(clown, hat).Active = hat == to.Hat;

        void Dye(SceneObject thing, Color from, Color to, params string[] pieces)
        {
            foreach (var piece in pieces) Part(thing, piece).Get<MeshVisual>().Tint = Color.Mix(from, to, part);
        }
    }

    /// <summary>
    /// Throws when no item has the name, so pieces and hats must be in the models.
    /// </summary>
    static SceneObject Part(SceneObject thing, string name) => thing.Tree().First(item => item.Name == name);

    /// <param name="Tent">A picture of the darts' folder.</param>
    sealed record Costume(string Tent, Color Rim, Color Field, Color Suit, Color Hair, string Hat);
}
