using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>The baby and its toys under the game's name. All of it arrives when it is first switched on.</summary>
static class Logo
{
    const float LetterSize = 310, HopHeight = 36;
    const float FirstLetter = 0.25f, LetterDelay = 0.07f, HopTime = 0.36f, WaveTime = 1.6f; // seconds

    public static SceneObject Make()
    {
        var (arriving, waving) = (Title(Arrive), Title(Wave));
        waving.Active = false;
        return new("Logo")
        {
            Active = false,
            Components = { new ChangeLogo { PreLogo = arriving, PostLogo = waving } },
            Children =
            {
                PaintedRoom.Ground(),
                new("Baby") { Components = { new Model("baby"), new ClipPlayer("cheer") { Loops = true }, new Outfit(), new Chime("voice/yay_0", 1) } },
                ToyBox(0x2F80ED, new(-1.24f, 0.93f, 0.3f), 6, 0.35f),
                ToyBox(0x3DBB5E, new(-1.28f, 0.31f, 0.3f), -4, 0.1f),
                ToyBox(0xFF8C1A, new(1.24f, 0.93f, 0.3f), -6, 0.45f),
                ToyBox(0xF2548B, new(1.28f, 0.31f, 0.3f), 4, 0.2f),
                arriving,
                waving,
            },
        };
    }

    /// <param name="life">What the letter of a number does.</param>
    static SceneObject Title(Func<int, Component[]> life) =>
        new("Title") { Components = { new Canvas() }, Children = { Word("Play", 0, 0.17f, life), Word("house", 4, 0.295f, life) } };

    /// <summary>One letter after the other, each with the next note.</summary>
    static Component[] Arrive(int number)
    {
        var delay = FirstLetter + number * LetterDelay;
        return [new PopIn { Delay = delay }, new Chime($"effects/combo_{number + 1}", delay)];
    }

    /// <summary>For whoever has to wait: a hop runs through the name.</summary>
    static Component[] Wave(int number)
    {
        var from = (number + 1) * LetterDelay;
        var hop = new MotionClip("Hop")
        {
            Curves = { { Property.Y, (0, 0), (from, 0), (from + HopTime / 2, -HopHeight), (from + HopTime, 0), (WaveTime, 0) } },
        };
        return [new ClipPlayer(hop) { Loops = true }];
    }

    static SceneObject Word(string word, int before, float height, Func<int, Component[]> life)
    {
        var row = new SceneObject(word) { Components = { new Place { Min = new(0.5f, height), Max = new(0.5f, height) } } };
        var x = -word.Sum(Width) / 2;
        for (var i = 0; i < word.Length; i++)
        {
            x += Width(word[i]) / 2;
            var letter = new SceneObject(word[i].ToString())
            {
                Turn = new(0, 0, i % 2 == 0 ? -5 : 4),
                Components = { new Place(Anchor.Center, LetterSize, LetterSize, x), new Image("start/" + word[i]) },
            };
            foreach (var part in life(before + i)) letter.Components.Add(part);
            row.Children.Add(letter);
            x += Width(word[i]) / 2;
        }
        return row;
    }

    static float Width(char letter) => LetterSize * (letter == 'l' ? 0.38f : 0.62f);

    /// <summary>A block that falls from the sky and looks at the player.</summary>
    static SceneObject ToyBox(Color color, Vector3 at, float turn, float delay) => new("Toy box")
    {
        Position = at, Turn = new(0, turn, 0), Scale = new(0.62f),
        Components = { new MeshVisual(Toy.Box(), new Material(color)), new FallIn { Delay = delay } },
        Children = { Eye(-0.2f), Eye(0.2f), Mouth() },
    };

    static SceneObject Mouth() => new("Mouth")
    {
        Position = new(0, -0.2f, -0.5f), Scale = new(0.16f, 0.08f, 0.03f),
        Components = { new MeshVisual(Toy.Ball(), new Material(0x9C2F45)) },
    };

    static SceneObject Eye(float x) => new("Eye")
    {
        Position = new(x, 0.08f, -0.5f), Scale = new(0.2f, 0.26f, 0.05f),
        Components = { new MeshVisual(Toy.Ball(), new Material(Color.White)) },
        Children = { new("Pupil") { Position = new(0, 0, -0.4f), Scale = new(0.62f, 0.7f, 0.5f), Components = { new MeshVisual(Toy.Ball(), Material.Eye) } } },
    };
}
