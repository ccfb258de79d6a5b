/*
 * Builds the start page, with the baby in the middle and three animals around it on the same
 * clearing as the game. A touch on the baby enters the laughing state, which leads back to idling
 * by itself. One level loader serves both the start page and the "Controller" object.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>The first page: the baby and the three kinds of animals wait on the paths.</summary>
public sealed class ForestStartScene : Scene
{
    const string Laugh = "Laugh";
    const float Flow = 0.15f; // seconds from one movement to the next

    /// <summary>
    /// Laughing does not loop and has a transition back to idle. Nothing leads the other way, so
    /// laughing has to be entered by code.
    /// </summary>
    static readonly StateMachine waving = new()
    {
        States = { new(GuestBaby.Idle, "idle_0"), new(Laugh, "action_0") { Loops = false } },
        Transitions = { new(Laugh, GuestBaby.Idle) { Fade = Flow } },
    };

    public override Orientation Orientation => Orientation.Landscape;
    public override string? Music => ForestScenes.Game.Song;

    public override IEnumerable<SceneObject> Objects()
    {
        var loader = new LevelLoader(ForestScenes.Game) { LevelName = ForestScenes.Game.Play, UrlName = Publisher.Current.GamesPage, LeavesByReturn = true };
        var baby = GuestBaby.Make(waving);
        (baby.Position, baby.Scale) = (new(0, 0, 1.4f), new(0.95f));
        baby.Children.Add(RoundShadow.Make());
        var animator = baby.Get<Animator>();
        // Enters with the same fade as the way back, so both changes look alike.
        baby.Components.Add(new Ticklish(() => animator.Enter(Laugh, Flow)));
        return
        [
            Clearing.Camera(new(0, 2.6f, -7.4f), 7, 40, narrow: 1.2f),
            Clearing.Light(),
            Clearing.Land(),
            .. Clearing.Life(),
            baby,
            Guest(0, -2.1f, 1.9f, 12),
            Guest(1, 2.1f, 2.1f, -12),
            Guest(2, -4.1f, 3.4f, 22),
            Pages.Start(ForestScenes.Game, loader),
            Pages.Home(),
            GlobalMusic.Make(),
            new("Controller") { Components = { new ZelvoraController(), loader } },
        ];
    }

    /// <summary>
    /// The kind picks both name and model. The turn is added to the half turn all guests share: 12
    /// gives 192 degrees, -12 gives 168.
    /// </summary>
    static SceneObject Guest(int kind, float x, float z, float turn) => new(ToyAnimal.Kinds[kind])
    {
        Position = new(x, 0, z),
        Turn = new(0, 180 + turn, 0),
        Components = { new ClipPlayer(), new FDGIdleAnimation(AnimalMoves.Spawn, AnimalMoves.Rest, AnimalMoves.Wave) },
        Children = { ToyAnimal.Make(kind), RoundShadow.Make() },
    };
}
