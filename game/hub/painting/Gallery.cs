using System.Runtime.CompilerServices;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub.Painting;

/// <summary>All sheets side by side, each as the child left it. The back key closes it.</summary>
public sealed class Gallery(Easel easel) : Component
{
    const int Smaller = 5, Width = Paper.Width / Smaller, Height = Paper.Height / Smaller;

    int drawn;
    Dab[] room = [];

    /// <summary>The paint of each sheet in small; the lines are pictures of their own.</summary>
    public Texture[] Paintings { get; } = [.. Album.Sheets.Select(static _ => Texture.Plain(Palette.Colors[Palette.Paper], Width, Height))];

    SceneObject Page => easel.Object.GetAbove<Canvas>().Object;

    public void Open() => (Page.Active, Object.Active) = (false, true);

    public void Close() => (Page.Active, Object.Active) = (true, false);

    public void Take(int sheet)
    {
        easel.Open(sheet);
        Close();
    }

    protected override void SwitchedOn()
    {
        (drawn, room) = (0, new Dab[Paper.Pixels]);
        Run.BackKey.Listen(this, BackOrder.Game, TakeBackKey);
    }

    /// <summary>One sheet an update, in step with their arrival.</summary>
    protected override void Update()
    {
        if (drawn == Paintings.Length) return;
        if (Album.OfRun.Peek(drawn, room) is { } dabs) Shrink(dabs, Paintings[drawn].Update());
        if (++drawn == Paintings.Length) room = [];
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Shrink(Dab[] dabs, Span<uint> pixels)
    {
        for (var y = 0; y < Height; y++)
            for (var x = 0; x < Width; x++)
                pixels[y * Width + x] = PaperPicture.ColorOf(dabs[(y * Smaller + Smaller / 2) * Paper.Width + x * Smaller + Smaller / 2]);
    }

    bool TakeBackKey()
    {
        Close();
        return true;
    }
}
