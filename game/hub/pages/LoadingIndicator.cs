using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>Shows an object while a scene is loaded behind the doors: beads that circle the star of the loading track.</summary>
public sealed class LoadingIndicator : Component
{
    const float Size = 190, TurnSpeed = -200; // canvas units, degrees a second

    public SceneObject? Indicator;

    public static SceneObject Make()
    {
        var beads = new SceneObject("Beads") { Components = { LoaderObject.AtGoal(Size), new Image("ui/spinner"), new PopIn() } };
        var indicator = new SceneObject("Indicator") { Active = false, Components = { LoaderObject.MakeCanvas() }, Children = { beads } };
        return new("Loading beads") { Components = { new LoadingIndicator { Indicator = indicator } }, Children = { indicator } };
    }

    protected override void Update()
    {
        if (Indicator == null) return;
        Indicator.Active = ScreenLOader.isFinishLoading;
        if (Indicator.Active) Indicator.Children[0].Turn = new(0, 0, Run.Interface.Now * TurnSpeed % 360);
    }
}
