using Playhouse.Engine.Interface;

namespace Playhouse.Game.Frame;

/// <summary>The way out of a game, in the top left corner of its pages.</summary>
public sealed class HomeButton() : PictureButton("Home", "ui/home", Anchor.TopLeft, ZelvoraController.Leave);
