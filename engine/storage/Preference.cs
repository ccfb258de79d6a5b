namespace Playhouse.Engine.Storage;

/// <summary>A stored value: a text, or else a number. A double holds every int and every float exactly.</summary>
readonly record struct Preference(double Number, string? Text = null);
