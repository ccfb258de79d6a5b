using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>A picture to press, which grows in. Further components and children are written as on any object.</summary>
public class PictureButton : SceneObject
{
    const float Size = 170, Margin = 32;

    /// <summary>Smaller buttons in line with the one in the corner: where the first begins, and from one to the next.</summary>
    const float Small = 136, FirstSmall = 216, SmallStep = 146, InLine = Margin + (Size - Small) / 2;

    /// <param name="picture">A file of the pictures folder, as "ui/play".</param>
    /// <param name="button">For a key or a sound of its own: <c>new Button(Play) { Key = Key.Space }</c>.</param>
    public PictureButton(string name, string picture, Place place, Button button) : base(name)
    {
        foreach (var component in new Component[] { place, new Image(picture), button, new PopIn() }) Components.Add(component);
    }

    public PictureButton(string name, string picture, Place place, Action press) : this(name, picture, place, new Button(press)) { }

    /// <summary>In a corner of the page, where ways home and back, pauses and switches have their place.</summary>
    public PictureButton(string name, string picture, Anchor corner, Action press) : this(name, picture, Corner(corner), press) { }

    /// <summary>Seconds until it appears, so that the parts of a page arrive one after the other.</summary>
    public float Delay { init => Get<PopIn>().Delay = value; }

    /// <summary>The place of a button in a corner.</summary>
    public static Place Corner(Anchor corner)
    {
        var inward = (new Vector2(0.5f) - corner.Fraction()) * 2 * Margin;
        return new(corner, Size, Size, inward.X, inward.Y);
    }

    /// <summary>The place of a smaller button in the column below the way home, from 0.</summary>
    public static Place BelowHome(int number) => new(Anchor.TopLeft, Small, Small, InLine, FirstSmall + number * SmallStep);

    /// <summary>The place of a smaller button in the row beside the way home, from 0.</summary>
    public static Place BesideHome(int number) => new(Anchor.TopLeft, Small, Small, FirstSmall + number * SmallStep, InLine);
}
