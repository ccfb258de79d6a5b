using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>What the back key does on a page of the runner: calls methods, and shows and hides things.</summary>
public sealed class BackButton : Component
{
    /// <summary>Shown, and hidden, after the calls.</summary>
    public List<SceneObject> EnableObjects = [], DisableObjects = [];

    public List<clsSendMessage> SendMessage = [];

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, TakeBackKey);

    /// <summary>With nothing to do, it leaves the key to others.</summary>
    bool TakeBackKey()
    {
        if (SendMessage.Count + EnableObjects.Count + DisableObjects.Count == 0) return false;
        foreach (var message in SendMessage) message.obj.Send(message.methodeName, needsReceiver: true);
        foreach (var item in EnableObjects) item.Active = true;
        foreach (var item in DisableObjects) item.Active = false;
        return true;
    }
}
