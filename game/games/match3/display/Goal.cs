/*
 * Builds one goal from a picture and a number; GoalPreview looks both up by their child names, so
 * these must stay.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using static Playhouse.Game.Games.Match3.Widgets;

namespace Playhouse.Game.Games.Match3;

/// <summary>A picture of something wanted, with a number below it.</summary>
static class Goal
{
    public const float Width = 200, Height = 240;

    /// <summary>
    /// The counter goes on the same object as the label, because Counter looks for its label there.
    /// </summary>
    public static SceneObject Make(Texture? picture, params Component[] counter) => Item("Goal", At(0, 0, Width, Height)).With(
        Item("Picture", new Place(Anchor.Top, 160, 160), new Image(picture)),
        Item("Number", [new Place(Anchor.Bottom, Width, 90, 0, 4), new Label("", new(84)), .. counter]));
}
