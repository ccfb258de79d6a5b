/*
 * Names the four ways of a swipe; `None` is the default value.
 */
namespace Playhouse.Engine.Input;

public enum SwipeDirection { None, Left, Right, Up, Down }
