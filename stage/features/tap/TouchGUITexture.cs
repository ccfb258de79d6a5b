using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.BoxTap;

namespace Playhouse.Stage.Features.Tap;

/// <summary>A picture that holds the game still until it is touched, and then begins the scene again.</summary>
public sealed class TouchGUITexture : Component
{
    /// <summary>Goes at the touch.</summary>
    public required SceneObject main;

    protected override void Start()
    {
        Time.Scale = 0;
        Object.Add(new Button(Touch));
    }

    void Touch()
    {
        main.Remove();
        BoxGame.Kit.KitPreferences.SetInt("killredlevel", 0);
        Scenes.Load(Scenes.Active.Name);
        Time.Scale = 1;
    }
}
