using System.Globalization;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.ColourBlocks;

/// <summary>Shows a whole number as a row of pictures, one on each child. They share a picture with the ten digits side by side.</summary>
public sealed class FontNumbers : Component
{
    int lastNumber = -1;

    public int number;

    /// <summary>An object with so many places.</summary>
    public SceneObject Make(string name, int places)
    {
        var made = new SceneObject(name) { Components = { this } };
        for (var place = 0; place < places; place++)
        {
            var digit = new Sprite("colourblocks/digits") { Sheet = (10, 1), Size = new(1) };
            made.Children.Add(new("Digit") { Position = new(place * 0.72f, 0, 0), Components = { digit } });
        }
        return made;
    }

    protected override void Update()
    {
        number = Math.Max(0, number);
        if (number == lastNumber) return;
        lastNumber = number;
        var (numberStr, places) = (number.ToString(CultureInfo.InvariantCulture), Object.Children);
        for (var place = 0; place < places.Count; place++)
        {
            var digit = numberStr.Length - places.Count + place;
            var picture = places[place].Get<Sprite>();
            picture.Enabled = digit >= 0;
            if (digit >= 0) picture.Cell = numberStr[digit] - '0';
        }
    }
}
