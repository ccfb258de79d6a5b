using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>The five power-ups: when their buttons open, and what each does to the boxes.</summary>
public sealed class ButtonsManager : Component
{
    const int FirstLesson = 7;
    const string homeScene = "PokeCrate_InApp_Game";
    const string minimizeSound = "effects/slide", deleteSameSound = "effects/whoosh_3", superStoneSound = "effects/gem";

    static readonly string[] swept = ["Neutral", "Obstacles", "Bomb", "Dynamite"];

    Level level;
    PieceModel[] looks = [];

    /// <summary>Seconds since the level began.</summary>
    public float reactionTime;

    /// <summary>Boxes above this size are halved: a little more than half of an ordinary one.</summary>
    public Vector3 originalObjScale = new(0.6f);

    /// <summary>Small boxes are not dealt out again.</summary>
    public bool minimizeUsed;

    /// <summary>Presses of Identical while its hand was there.</summary>
    public int identicalCount;

    bool Begun => level.Group > 1 || level.InGroup >= FirstLesson;

    protected override void Start()
    {
        level = Level.Of(BoxGame.Kit);
        looks = Boxes.Looks();
        foreach (var power in PowerUp.All)
            if (Scenes.FindAny(power.Hand) is { } hand) hand.Active = level.Group == 1 && level.InGroup == power.Lesson;
        if (Container?.Children is [var first, ..]) originalObjScale = first.Scale * 0.5f + new Vector3(0.1f);
    }

    protected override void Update()
    {
        if (!Begun) return;
        reactionTime += Time.Delta;
        var playing = Scenes.Find<winlost_csharp>() is { detecting: true };
        var second = (int)(reactionTime + 0.001f);
        foreach (var power in PowerUp.All)
        {
            var isDue = playing && power.IsOpen(level.Group, level.InGroup, second);
            if (ButtonOf(power.Button) is { } button && button.IsOpen != isDue) changeSpriteImage(power.Word);
        }
    }

    public void StartButtonAction(string buttonName)
    {
        if (ButtonOf(buttonName + "Button") is not { IsOpen: true }) return;
        switch (buttonName)
        {
            case "Minimize": Minimize(); break;
            case "Identical": Identical(); break;
            case "Reorganize": Reorganize(); break;
            case "DeleteSame": DeleteSame(); break;
            case "SuperStone": SuperStone(); break;
        }
    }

    /// <summary>Opens a button that waits, and closes an open one. "Dynamite" has no button: it takes the prepared dynamite away.</summary>
    public void changeSpriteImage(string buttonName)
    {
        if (buttonName == "Dynamite")
        {
            Hide("HandDynamite");
            Scenes.Find("Dynamite")?.Remove();
        }
        if (ButtonOf(buttonName + "Button") is not { } button) return;
        button.Switch(!button.IsOpen);
        if (button.IsOpen) return;
        Hide("Hand" + buttonName);
        if (buttonName == "Identical") EndIdentical();
    }

    /// <summary>Begins the level again, also when it has just been won.</summary>
    public void LoadMain()
    {
        if (NextStep.GoTo(homeScene)) BoxGame.Kit.LevelManager.Choose(level.Group, level.InGroup);
    }

    /// <summary>Every order is equally likely.</summary>
    public static void ShuffleArray<T>(T[] array, Random random)
    {
        for (var i = array.Length - 1; i > 0; i--)
        {
            var other = random.Next(i + 1);
            (array[i], array[other]) = (array[other], array[i]);
        }
    }

    SceneObject? Container => Scenes.Find("Container");
    IdenticalMode Mode => Scenes.Get<IdenticalMode>();

    IEnumerable<SceneObject> ActiveBoxes =>
        Container is { } all ? all.Children.Where(static box => box.ActiveInTree && Boxes.KindIn(box.Name) != null) : [];

    PowerButton? ButtonOf(string name) => Scenes.Find(name)?.Find<PowerButton>();

    void Minimize()
    {
        minimizeUsed = true;
        Play(minimizeSound);
        foreach (var child in Container!.Children.ToArray())
        {
            if (child.Scale.X <= originalObjScale.X) continue;
            child.Scale /= 2;
            child.FindBelow<PieceLife>()?.Wobble(2);
            Blast.Twinkle(child.WorldPosition, ColorOf(child), 2);
        }
        Scenes.Find("HandMinimize")?.Get<moveButtonHand>().stopHandMinimize();
    }

    void Identical()
    {
        Play(minimizeSound);
        foreach (var box in ActiveBoxes)
        {
            box.Child("MagicAura").Active = true;
            Mode.identicalActive = true;
        }
        if (identicalCount > 0) Hide("HandIdentical2");
        if (!Hide("HandIdentical")) return;
        if (identicalCount++ == 0 && Scenes.FindAny("HandIdentical2") is { } next) next.Active = true;
    }

    void EndIdentical()
    {
        Play(minimizeSound);
        Named.Hide("MagicAura");
        Mode.identicalActive = false;
    }

    /// <summary>Deals out the kinds again: all boxes stay where they are, and there are as many of each kind as before.</summary>
    void Reorganize()
    {
        // While boxes carry a borrowed name, their kinds cannot be dealt out.
        if (minimizeUsed || Mode.identicalActive || Mode.IsSpreading)
        {
            ButtonOf("ReorganizeButton")!.Refuse();
            return;
        }
        Hide("HandReorganize");
        var objPos = ActiveBoxes.ToArray();
        var objNameNew = objPos.Select(static box => box.Name).ToArray();
        ShuffleArray(objNameNew, Random);
        for (var i = 0; i < objPos.Length; i++)
        {
            var faces = objPos[i].Get<changeTextureAndPlaySound>();
            faces.freezeChanges = true;
            objPos[i].Name = objNameNew[i];
            objPos[i].FindBelow<PieceLife>()?.Become(looks[Array.IndexOf(Piece.Kinds, Boxes.KindIn(objNameNew[i]))]);
            faces.freezeChanges = false;
        }
    }

    /// <summary>Sweeps away all that is in the way or may go off, and ends all lightning.</summary>
    void DeleteSame()
    {
        Hide("HandDeleteSame");
        Play(deleteSameSound);
        Lightning.EndAll<thunderboltManager>();
        Named.Hide(thunderboltManager.FireballName);
        foreach (var child in Container!.Children.ToArray())
        {
            if (!child.ActiveInTree || !swept.Any(child.Name.Contains)) continue;
            Blast.Twinkle(child.WorldPosition, Palette.Cream);
            Piece.Burst(child);
        }
    }

    void SuperStone()
    {
        Play(superStoneSound);
        if (Container?.Find<SpecialDrops>() is { } drops) drops.readyToInstantiateSuperstone = true;
        Hide("HandSuperStone");
    }

    bool Hide(string name)
    {
        if (Scenes.Find(name) is not { } hand) return false;
        hand.Active = false;
        return true;
    }

    static void Play(string sound) => clickdetecting_csharp.Here.Play(sound);

    static Color ColorOf(SceneObject piece) => piece.FindBelow<PieceLife>()?.Color ?? Color.White;
}
