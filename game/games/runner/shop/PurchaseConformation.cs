using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The message box of all shops: it shows what was bought until it is closed, and then tells whoever asked for it.</summary>
public sealed class PurchaseConformation : OnePerScene<PurchaseConformation>
{
    static readonly TextStyle words = new(56);

    public Label Message = new("", words) { Wraps = true };

    /// <summary>The box itself.</summary>
    public SceneObject Root = null!;

    /// <summary>The method of <see cref="Sender"/> that is called when the box closes.</summary>
    public string? CallBackFunction;

    public SceneObject? Sender;

    const int Depth = 130; // above the shops

    readonly Image picture = new((Texture?)null);

    public static SceneObject Make()
    {
        var box = new PurchaseConformation();
        var close = new PictureButton("Close", "ui/tick", new Place(Anchor.Bottom, 240, 240, 0, 90), box.Close) { Delay = 0.2f };
        box.Root = new("Message")
        {
            Active = false,
            Children =
            {
                RunScreens.Veil(), RunScreens.Anywhere(box.Close),
                new("Card")
                {
                    Components = { new Place(Anchor.Center, 900, 800, 0, -20), new Image("ui/panel") { Edge = 60, Fit = Fit.Stretch }, new PopIn() },
                    Children =
                    {
                        new Rays(new(Anchor.Top, 470, 470, 0, 10), Palette.Yellow.Fade(0.45f)),
                        new("Picture") { Components = { new Place(Anchor.Top, 340, 340, 0, 75), box.picture, new PopIn { Delay = 0.12f } } },
                        new("Words") { Components = { new Place(Anchor.Top, 780, 180, 0, 450), box.Message } },
                        close,
                    },
                },
                new("Party") { Components = { new Confetti() } },
                PointingHand.OnMenu(() => close, 2),
            },
        };
        return new("Message Box") { Components = { RunScreens.Sheet(Depth), box }, Children = { box.Root } };
    }

    /// <param name="_Sender">Told when the box closes, or none.</param>
    /// <param name="FunctionName">What is called on it.</param>
    /// <param name="shown">The thing that the message is about, as children cannot read it.</param>
    public void ShowMessage(SceneObject? _Sender, string? FunctionName, string _message, Texture? shown = null)
    {
        (Sender, CallBackFunction, Message.Text, picture.Picture) = (_Sender, FunctionName, _message, shown);
        Root.Active = true;
        // Now, for it lies over all that is open.
        Run.BackKey.Listen(this, BackOrder.Menu, TakeBackKey);
    }

    public void Close()
    {
        if (Sender != null && CallBackFunction is { } method) Sender.Send(method);
        Hide();
    }

    void Hide()
    {
        Root.Active = false;
        Run.BackKey.Leave(this);
    }

    /// <summary>Closes the box without the call; who asked for it goes as well.</summary>
    bool TakeBackKey()
    {
        if (Sender != null) Sender.Active = false;
        Hide();
        return true;
    }
}
