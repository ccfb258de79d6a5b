using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Games.Runner;

namespace Playhouse.Stage.Runner;

/// <summary>
/// A run of one stage with a countdown at its start. W widens the street for a moment, F lets the baby fall down a manhole, R revives it for
/// nothing, O fills every point of the road. V shows the baby from the front, T lets the camera turn at once, L logs what moves and what is passed.
/// B mounts the motorcycle, N ends its noise, S silences all and M lets it sound again.
/// Digits open what follows a run: 1 offer to revive, 2 gift box, 3 consolation, 4 wheel, 5 result, 6 stage won, 7 last stage won.
/// </summary>
sealed class TricksScene : Scene
{
    const int Stage = 12;

    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        var number = new Label("", new TextStyle(300));
        var objects = new GameScene().Objects().ToList();
        var figure = objects.Find(static item => item.Find<MyCharacter>() != null)!;
        var above = new SceneObject("Suck Camera") { Active = false, Position = new(0, 9, 0), Turn = new(90, 0, 0), Components = { new Camera { Depth = 6 } } };
        figure.Children.Add(above);
        objects.Select(static item => item.Find<LevelManager>()).First(static level => level != null)!._TestIndex = Stage;
        objects.Add(new("Countdown") { Components = { new Canvas() }, Children = { new("Number") { Active = false, Components = { number } } } });
        objects.Add(new("Tricks") { Components = { new PlayerTricks { CountDown = number, SuckCamera = above }, new Tricks() } });
        return objects;
    }

    sealed class Tricks : Component
    {
        protected override void Start()
        {
            var player = MyCharacter.Instance!;
            player.Begin(Get<PlayerTricks>().StartCountDown());
            Scenes.Get<LoadMainScene>().proceedWithGameLoad();
        }

        protected override void Update()
        {
            var (player, tricks) = (MyCharacter.Instance!, Get<PlayerTricks>());
            if (Run.Input.Down(Key.W)) Begin(tricks.TurnLittle());
            if (Run.Input.Down(Key.F)) Begin(tricks.Suck(player.Get<Collider>()));
            if (Run.Input.Down(Key.R)) Scenes.Find<ReviewUI>()?.HandleOnFriendRequestFinish();
            if (Run.Input.Down(Key.O)) FillRoad();
            if (Run.Input.Down(Key.V)) SmoothFollow2.Instance!.followBehind ^= true;
            if (Run.Input.Down(Key.T)) SmoothFollow2.Instance!.smoothRotation ^= true;
            if (Run.Input.Down(Key.L))
            {
                foreach (var car in Scenes.All<MovingForward>()) car.isDebug ^= true;
                foreach (var thing in Scenes.All<AddToPool>()) thing.isDebug ^= true;
            }
            if (Run.Input.Down(Key.B)) player.Riding.StartMotorCyle(null);
            if (Run.Input.Down(Key.N)) AudioManager.StopLooping(new("effects/runner_bike_loop"));
            if (Run.Input.Down(Key.S)) AudioManager.Instance!.StopAllAudio();
            if (Run.Input.Down(Key.M)) AudioManager.Instance!.StartAudio();
            for (var end = 0; end < 7; end++)
                if (Run.Input.Down(Key.Digit1 + end)) Open(end, player);
        }

        void FillRoad()
        {
            LevelManager.Instance!.ObstacleSettings(100);
            foreach (var point in LevelManager.BlocksInScene.SelectMany(static block => block.AllBelow<GroupPoint>(alsoInactive: true)))
                point.isSpawnAllTimes = true;
        }

        static void Open(int end, MyCharacter player)
        {
            player.State = RunState.Crashed;
            player.GiftCount = end == 1 ? 1 : 0;
            if (end == 6) LevelManager.Instance!.CurrentLevelNo = 59;
            EndScreen[] screens = [EndScreen.Revive, EndScreen.Gift, EndScreen.Gift, EndScreen.Wheel, EndScreen.GameOver, EndScreen.GameWin, EndScreen.GameWin];
            player.End.Show(screens[end]);
        }

        protected override void DrawGui()
        {
            var tricks = Get<PlayerTricks>();
            Gui.Label(new(20, 300, 500, 60), $"left {(tricks.CheckLeft() ? "taken" : "free")}, right {(tricks.CheckRight() ? "taken" : "free")}");
            Gui.Label(new(20, 360, 500, 60), $"{MyCharacter.Instance!.GiftCount} gifts");
        }
    }
}
