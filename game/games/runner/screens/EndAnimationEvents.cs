using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>On the house at the end of a stage: the door closes behind the baby, and soon it dances on the roof.</summary>
public sealed class EndAnimationEvents : Touchable
{
    const string Advertiser = "ZelvoraVideoAds";
    const float CatSpeed = 3;

    /// <summary>To which it rises.</summary>
    public const float CatHeight = 2.5f;

    /// <summary>Rises within its parent.</summary>
    public required SceneObject Cat;

    /// <summary>Begins when the door has closed.</summary>
    public required SceneObject Party;

    public Animator? House;

    /// <summary>Where the camera goes to look.</summary>
    public required SceneObject CamerMOvePoint;

    /// <summary>The door has closed; told by its movement.</summary>
    public void DoorClosed()
    {
        if (House != null) House.Trigger("Close");
        if (MyCharacter.Instance is not { } player) return;
        player.Object.Active = false;
        GUIScript.Instance.Object.Active = false;
        Party.Active = true;
        Begin(Cheer(player));
        SmoothFollow2.Instance?.MoveToCat(CamerMOvePoint.WorldPosition);
    }

    /// <summary>Nobody has come in for long: the stage ends all the same. Told by the open door's movement.</summary>
    public IEnumerator<Wait> DelayCloss()
    {
        yield return Wait.Seconds(0.2f);
        if (House != null) House.Trigger("Close");
    }

    protected override void Touched(SceneObject other)
    {
        if (other.Tag == Tags.Player && House != null) House.Trigger("Close");
    }

    IEnumerator<Wait> Cheer(MyCharacter player)
    {
        yield return Wait.Seconds(1);
        Cat.Active = true;
        while (Cat.Position.Y < CatHeight)
        {
            Cat.WorldPosition += new Vector3(0, CatSpeed * Time.Delta, 0);
            yield return Wait.Frame;
        }
        Scenes.Find(Advertiser)?.Send("RestartAllInterstitial", Object);
        yield return Wait.Seconds(3.5f);
        Party.Get<Confetti>().Rains = false;
        LevelLog.Send(LevelManager.Instance!.CurrentLevelNo + 1, 0, "1");
        player.FinishTheLevelBased();
    }
}
