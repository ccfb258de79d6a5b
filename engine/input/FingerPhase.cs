/*
 * The order counts: Finger.IsDown takes the phases before Ended as down.
 */
namespace Playhouse.Engine.Input;

public enum FingerPhase { Began, Moved, Still, Ended, Cancelled }
