using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Frame;

/// <summary>Asks for the first touch, in a picture and in words: for a finger, or for the mouse where that is in use.</summary>
public sealed class Prompt : SceneObject
{
    /// <param name="place">The picture takes a square at its left end.</param>
    public Prompt(string name, Place place, TextStyle style, string byFinger, string byMouse) : base(name)
    {
        var (picture, words) = (new Image(), new Label("", style));
        Components.Add(place);
        Components.Add(new Speaks(picture, words, byFinger, byMouse));
        Children.Add(new("Picture") { Components = { new Place(Anchor.Left, place.Size.Y, place.Size.Y), picture } });
        Children.Add(new("Words") { Components = { new Place(Anchor.Right, place.Size.X - place.Size.Y, place.Size.Y), words } });
    }

    sealed class Speaks(Image picture, Label words, string byFinger, string byMouse) : Component
    {
        readonly Texture finger = Run.Content.Get<Texture>("ui/hand"), mouse = Run.Content.Get<Texture>("ui/mouse");

        protected override void Wake() => LateUpdate();

        protected override void LateUpdate()
        {
            var isMouse = Run.Input.Hovers;
            picture.Picture = isMouse ? mouse : finger;
            words.Set(isMouse ? byMouse : byFinger);
        }
    }
}
