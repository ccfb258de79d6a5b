/*
 * Moves its object around the car at showNo in LateUpdate, while DrawGui steps showNo through
 * CarList and restarts the turn.
 */
using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Circles one car of a row, for stills of them: buttons change the car, F12 saves a picture.</summary>
public sealed class CamSmoothFollow : Component
{
    const float Height = 1.5f, Middle = 0.25f, Closing = 10;
    const float TurnSpeed = -10, FirstTurn = -45; // degrees
    const float distance = 10, heightDamping = 2;

    public SceneObject?[] CarList = [];
    public int showNo;

    float rot;

    protected override void LateUpdate()
    {
        if (Run.Input.Down(Key.F12) && Run.Settings.CanDraw) Run.Graphics.SavePicture($"car{showNo}.png");
        // With no car to show, the camera stays put and rot stands still.
        if (showNo >= CarList.Length || CarList[showNo] is not { Removed: false } car) return;
        rot += Time.Delta;
        var (here, target) = (Object.WorldPosition, car.WorldPosition);
        // After 3 seconds the angle is 3 * -10 - 45 = -75 degrees.
        var ahead = Vector3.Transform(Vector3.UnitZ, SceneObject.FromTurn(new(0, rot * TurnSpeed + FirstTurn, 0)));
        // Height is eased here and again by the Lerp below: at a Delta of 0.02 it covers 4% and
        // then 20% of that, 0.8% of the gap.
        var goal = (target - ahead * distance) with { Y = float.Lerp(here.Y, Height, heightDamping * Time.Delta) };
        Object.WorldPosition = Vector3.Lerp(here, goal, Math.Min(1, Closing * Time.Delta));
        Object.LookAt(target with { Y = Middle });
    }

    protected override void DrawGui()
    {
        var (gui, step) = (Run.Gui, 0);
        if (gui.Button(new(gui.Width * 0.5f, gui.Height - 50, 100, 50), ">")) step = -1;
        if (gui.Button(new(gui.Width * 0.5f - 100, gui.Height - 50, 100, 50), "<")) step = 1;
        if (step == 0) return;
        rot = 0;
        // The inner Max keeps the upper bound at 0 for an empty list, as Clamp throws when it lies
        // below the lower one.
        showNo = Math.Clamp(showNo + step, 0, Math.Max(0, CarList.Length - 1));
    }
}
