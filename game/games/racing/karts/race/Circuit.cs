using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>What the manager of a race is given by its scene.</summary>
/// <param name="Overture">The way of the camera from the racers' faces to its place behind the player.</param>
/// <param name="Finale">What goes on between the finish and the next race.</param>
public sealed record Circuit(StageText Stages, Lands Lands, Weather Weather, RaceScreens Screens, SceneObject Player, SceneObject[] Rivals, AudioSource Music,
    SceneObject Overture, SceneObject Finale);
