using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Shows a jelly or a blocker by the layers that it has left. Each one lost goes with an effect.</summary>
/// <param name="effect">A template.</param>
/// <param name="sprites">For one layer, two layers and so on.</param>
public sealed class LayeredView(string effect, params Texture[] sprites) : Component
{
    Func<int> layers = null!;
    int shown;

    public bool TurnsAnyWay { get; init; }

    public void Follow(Func<int> layersLeft)
    {
        layers = layersLeft;
        Show(layers());
        if (TurnsAnyWay) Object.Turn = new(0, 0, Random.Between(0, 360));
    }

    public void Sprout()
    {
        MakeEffect();
        Get<ClipPlayer>().Play(BoardClips.Sprout);
    }

    public void Wobble() => Get<ClipPlayer>().Play(BoardClips.BlockCrush);

    protected override void LateUpdate()
    {
        var left = layers();
        if (left == shown) return;
        MakeEffect();
        if (left == 0)
        {
            Harvest.main.Send(sprites[0], Object.WorldPosition.AsVector2());
            Object.Remove();
            return;
        }
        Show(left);
        Wobble();
    }

    void Show(int count) => (shown, Get<Sprite>().Picture) = (count, sprites[Math.Min(count, sprites.Length) - 1]);

    void MakeEffect() => ContentAssistant.main.GetItem(effect, Object.WorldPosition.AsVector2());
}
