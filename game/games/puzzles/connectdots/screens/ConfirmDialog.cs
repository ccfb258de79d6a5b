/*
 * Builds a question with a yes and a no button over a darkened page. Make returns it switched off,
 * and UIEvents later finds it by its name and calls Show. Yes runs the given action and then hides
 * the dialog; No and the back key only hide it.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>Asks once more before something that cannot be undone. It lies over its page, which gets dark.</summary>
public sealed class ConfirmDialog : Component
{
    /// <param name="picture">What it is about.</param>
    public static SceneObject Make(string name, string picture, Action yes)
    {
        // Made before the object tree because both button handlers need it.
        var dialog = new ConfirmDialog();
        return new(name)
        {
            Active = false,
            Components = { new Canvas { Depth = 130 }, dialog },
            Children =
            {
                new("BlackArea") { Components = { PageVeil.Make(0.5f) } },
                new("Panel")
                {
                    Components = { Place.At(0.5f, 0.5f, 860, 620), new Image("ui/panel") { Edge = 60, EdgeScale = 1.4f }, new PopIn() },
                    Children =
                    {
                        new("Picture") { Components = { Place.At(0.5f, 0.32f, 260, 260), new Image(picture) } },
                        new PictureButton("YesButton", "ui/tick", Place.At(0.3f, 0.74f, 210, 210), () => { yes(); dialog.Hide(); }),
                        new PictureButton("NoButton", "ui/close", Place.At(0.7f, 0.74f, 210, 210), dialog.Hide),
                    },
                },
            },
        };
    }

    public void Show() => Object.Active = true;

    public void Hide() => Object.Active = false;

    /// <summary>
    /// Listens under BackOrder.Menu, while the page's own EscapeEvent uses BackOrder.Game.
    /// </summary>
    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Menu, Close);

    bool Close()
    {
        Hide();
        // True reports that the key did something, as in EscapeEvent.OnClick.
        return true;
    }
}
