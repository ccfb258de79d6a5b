/*
 * Shuffles the active boxes of the "Container" among their own places. Start copies the list,
 * shuffles the copy, records where its boxes stand, then pulls every box out and begins one
 * routine per box. Each routine waits a moment, takes the next number from a shared counter and
 * puts its box at the recorded place of that number.
 */
using System.Numerics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.BoxTap;

namespace Playhouse.Stage.Features.Tap;

/// <summary>When it starts, all boxes come out of the field and go back in at each other's places.</summary>
public sealed class newOrder : Component
{
    const float Out = 1.8f, Moment = 0.2f;

    static readonly string stars = new('*', 44);

    SceneObject[] objPos = [], objPosNew = [];

    /// <summary>Taken before any box moves, so that no two end on one spot.</summary>
    (Vector3 At, Quaternion Turned)[] places = [];

    /// <summary>
    /// Number of the next place to hand out, shared by the routines; each draws its own, so no two
    /// boxes get one place.
    /// </summary>
    int randomPos;

    protected override void Start()
    {
        objPos = [.. Scenes.Get("Container").Children.Where(static box => box.Active)];
        for (var i = 0; i < objPos.Length; i++)
        {
            Log.Info($"i={i} name={objPos[i].Name}");
            Log.Info($"child.name = {objPos[i].Name} // child.transform = {objPos[i].WorldPosition}");
        }
        objPosNew = [.. objPos];
        ButtonsManager.ShuffleArray(objPosNew, Random);
        places = [.. objPosNew.Select(static box => (box.WorldPosition, box.WorldRotation))];
        List("AFTER SHUFFLE", objPosNew);
        foreach (var box in objPos) box.WorldPosition -= new Vector3(0, 0, Out);
        List("MOVE Z", objPos);
        List("MOVE TO NEW POSITION", []);
        foreach (var box in objPos) Begin(movestepbystep(box));
    }

    IEnumerator<Wait> movestepbystep(SceneObject child)
    {
        yield return Wait.Seconds(Moment);
        // Drawn before the null check, so a box that is gone still uses up its place.
        var number = randomPos++;
        if (child == null) yield break;
        Log.Info($"i={number} name={child.Name} // position old = {child.WorldPosition} // position new = {places[number].At}");
        (child.WorldPosition, child.WorldRotation) = places[number];
    }

    static void List(string title, SceneObject[] boxes)
    {
        Log.Info($"{stars} {title}");
        for (var i = 0; i < boxes.Length; i++) Log.Info($"i={i} name={boxes[i].Name} // transform.position = {boxes[i].WorldPosition}");
    }
}
