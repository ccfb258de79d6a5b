using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Runner;

/// <summary>Gives a thing of the street back to the traffic pool once the player has passed it.</summary>
public sealed class AddToPool : Component
{
    /// <summary>Units by which the player has passed it.</summary>
    public float Distance = 5;

    public bool isDebug;

    /// <summary>Parts that may have been hidden and are needed the next time.</summary>
    public List<SceneObject> EnableObjects = [];

    protected override void Update()
    {
        if (MyCharacter.Instance is not { } player) return;
        var passed = player.Object.WorldPosition.Z - Object.WorldPosition.Z;
        if (isDebug) Log.Info($"\"{Object.Name}\" is {passed} behind the player");
        if (passed <= Distance) return;
        foreach (var part in EnableObjects)
            if (part != null) part.Active = true;
        if (Object.Find<AudioSource>() is { } sound) sound.Stop();
        OBjectPooling.GiveBack(Object);
    }
}
