using System.Numerics;

namespace Playhouse.Engine.Input;

/// <summary>Something that a hand did, waiting for the update that takes it in.</summary>
readonly record struct InputEvent(InputKind Kind, long Hand = 0, Vector2 Point = default, Key Key = Key.None, string Text = "");

enum InputKind { Press, Move, Release, Cancel, KeyDown, KeyUp, ReleaseAll, Wheel, Text }
