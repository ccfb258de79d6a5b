using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>
/// Lies in the vessel when a level begins: many small groups, so that the very first tap can pay, and the twentieth too. Equal digits
/// are equal pieces; which ones, and from which side it is built, chance decides.
/// </summary>
public sealed class FirstHeap : Component
{
    const float Step = 0.84f, Rise = 0.73f;

    static readonly string[] heap = ["01122", "001122", "33001", "330011", "22330", "223300", "11223"];

    /// <summary>From the bottom. So many pieces fall in the last levels that fewer need to lie there.</summary>
    static readonly ByLevel<int> rows = new((99, 7), (int.MaxValue, 5));

    protected override void Start()
    {
        var spawner = Get<instantiate_csharp>();
        var kinds = spawner.KindsInPlay;
        Random.Shuffle(kinds);
        var side = Random.Next(2) * 2 - 1;
        foreach (var (digit, place) in DrawnHeap.Read(heap[^rows[spawner.Level.Number]..], Step, Rise))
        {
            var piece = kinds[digit - '0'].Copy(place with { X = Vessel.Middle + side * (place.X - Vessel.Middle) });
            piece.SetParent(Object);
            piece.Active = true;
        }
    }
}
