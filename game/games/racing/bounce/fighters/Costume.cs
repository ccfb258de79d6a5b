using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>What the baby wears to a pillow fight.</summary>
/// <param name="Hat">0: none.</param>
public sealed record Costume(int Clothes, int Hat = 0)
{
    public void PutOn(Outfit wardrobe)
    {
        wardrobe.Wear(Equipment.Clothes, Clothes);
        wardrobe.Wear(Equipment.Hat, Hat);
    }
}
