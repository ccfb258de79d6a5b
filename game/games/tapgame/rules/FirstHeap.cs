using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Lies in the vessel when a level begins, so that the very first tap can pay. Equal digits are equal pieces; which ones, chance decides.</summary>
public sealed class FirstHeap : Component
{
    const float Step = 0.84f, Rise = 0.73f;

    /// <summary>Big bands of one kind at first, where any tap pays; then a patchwork; at last three groups of three.</summary>
    static readonly ByLevel<string[]> heaps = new(
        (1, ["00000", "000000", "00000", "111111", "11111", "111111"]),
        (4, ["00000", "000000", "111111", "11111", "22222", "222222"]),
        (49, ["001122", "01122", "001122", "01122", "001122"]),
        (int.MaxValue, ["0 1 2", "001122"]));

    protected override void Start()
    {
        var spawner = Get<instantiate_csharp>();
        var kinds = spawner.KindsInPlay;
        Random.Shuffle(kinds);
        foreach (var (digit, place) in DrawnHeap.Read(heaps[spawner.Level.Number], Step, Rise))
        {
            var piece = kinds[digit - '0'].Copy(place);
            piece.SetParent(Object);
            piece.Active = true;
        }
    }
}
