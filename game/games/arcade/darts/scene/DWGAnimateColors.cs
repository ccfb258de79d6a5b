using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>Takes a sprite or a text from colour to colour, beginning anywhere.</summary>
/// <param name="changeTime">Seconds between two colours.</param>
/// <param name="changeSpeed">Part of the way to the next colour that is gone in a second, about.</param>
public sealed class DWGAnimateColors(float changeTime, float changeSpeed, params Color[] colorList) : Component
{
    int colorIndex;
    float changeTimeCount;

    protected override void Start()
    {
        colorIndex = Random.Next(colorList.Length);
        Get<ITinted>().Tint = colorList[colorIndex];
    }

    protected override void Update()
    {
        changeTimeCount += Time.Delta;
        if (changeTimeCount >= changeTime) (changeTimeCount, colorIndex) = (0, (colorIndex + 1) % colorList.Length);
        var shown = Get<ITinted>();
        shown.Tint = Color.Mix(shown.Tint, colorList[colorIndex], Math.Min(1, changeSpeed * Time.Delta));
    }
}
