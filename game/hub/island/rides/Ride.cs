using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>One ride of the fairground. What it makes stands on the ground, looks towards -z, and holds a "Seat" with a "Guest" and a "View".</summary>
public sealed record Ride(string Name, Func<SceneObject> Make);
