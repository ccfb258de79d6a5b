using System.Numerics;
using Playhouse.Engine.Scenes;
using Silk.NET.OpenGL;

namespace Playhouse.Engine.Graphics;

/// <summary>Draws what the cameras of a run see into one picture, and the picture into the window.</summary>
public sealed class Renderer
{
    const int StillFresh = 12; // updates since the last picture

    /// <summary>What is seen where nothing is drawn.</summary>
    static readonly Color SideBarColor = 0x9FD4E8;

    readonly Run run;
    readonly List<Camera> cameras = [];

    Gpu? gpu;
    SideBars? bars;
    Backdrop? backdrop;
    View? view;
    RenderTarget? screen;
    Afterimage? afterimage;
    long drawnAt;

    internal Renderer(Run run) => (this.run, Visuals, Tryout) = (run, new(run.Log), new(run));

    /// <summary>The graphics card; none in runs that do not draw. A run may begin before its window is there, so this waits for the first who asks.</summary>
    public Gpu? Gpu
    {
        get
        {
            if (gpu != null || !run.Settings.CanDraw) return gpu;
            gpu = new();
            (view, bars, backdrop) = (new(gpu), new(gpu, run), new(gpu));
            afterimage = new(bars, run.Time);
            return gpu;
        }
    }

    /// <summary>Draw calls since the run began.</summary>
    public long DrawCalls => gpu?.State.DrawCalls ?? 0;

    /// <inheritdoc cref="DrawState.Triangles"/>
    public long Triangles => gpu?.State.Triangles ?? 0;

    /// <summary>What the last picture cost the main thread.</summary>
    public double DrawMilliseconds { get; internal set; }

    /// <summary>Multisampling (anti-aliasing), samples a pixel of the screen: 4 for soft edges, 1 on slow machines and where the processor draws.</summary>
    public int Samples { get; set; } = 4;

    /// <summary>Pictures drawn since the run began.</summary>
    internal long Pictures => gpu?.Pictures ?? 0;

    /// <summary>How much light and shadow this machine can afford.</summary>
    public Quality Quality { get; set; } = Quality.High;

    internal VisualList Visuals { get; }
    internal Tryout Tryout { get; }
    internal List<SceneLight> Lights { get; } = [];
    internal SceneLight Light => Lights.Count > 0 ? Lights[^1] : SceneLight.Morning;
    internal List<PointLight> PointLights { get; } = [];
    internal ToyShelf Toys { get; } = new();

    internal Surround Surround => field ??= new(run.Screen);

    /// <summary>A white dot with a soft edge: sparks, glows, shadows of flat things.</summary>
    public Texture SoftDot => field ??= MakeDot();

    /// <summary>The surface that cameras and interface draw to, as large as <see cref="Device.Screen"/> times its render scale.</summary>
    public RenderTarget Screen
    {
        get
        {
            var gpu = Gpu ?? throw new InvalidOperationException("This run does not draw.");
            var scale = run.Screen.RenderScale;
            var (width, height) = (RenderTarget.Scaled(run.Screen.Width, scale), RenderTarget.Scaled(run.Screen.Height, scale));
            if (screen == null || screen.Room != (width, height) || screen.Samples != Samples)
            {
                screen?.Dispose();
                screen = new(gpu, width, height, Samples, topFirst: false);
            }
            screen.DrawPart(run.Screen.SceneScale);
            return screen;
        }
    }

    /// <summary>From picture pixels, counted from the top left, to the card's picture: for everything flat that lies on the screen.</summary>
    public Matrix4x4 PixelsToClip => new(2f / run.Screen.Width, 0, 0, 0, 0, -2f / run.Screen.Height, 0, 0, 0, 0, 1, 0, -1, 1, 0, 1);

    /// <summary>The first camera that draws to the screen.</summary>
    public Camera? MainCamera
    {
        get
        {
            SortCameras();
            foreach (var camera in cameras)
                if (camera.Target == null) return camera;
            return null;
        }
    }

    /// <summary>The first camera that shows a thing on the screen, or else the first of all.</summary>
    public Camera? CameraFor(SceneObject thing)
    {
        var main = MainCamera;
        foreach (var camera in cameras)
            if (camera.Target == null && camera.Shows(thing.Layer)) return camera;
        return main;
    }

    /// <summary>Writes the last picture as a PNG, with all that the window shows beside it.</summary>
    public void SavePicture(string path)
    {
        using var window = DrawWindow();
        window.Save(path);
    }

    /// <summary>What the window shows, on a surface that the caller disposes of.</summary>
    public RenderTarget DrawWindow()
    {
        var picture = Finished();
        var window = new RenderTarget(Gpu!, run.Screen.WindowWidth, run.Screen.WindowHeight, samples: 1, topFirst: false, hasDepth: false);
        window.Use();
        bars!.Draw(picture, Surround, SideBarColor, anew: true);
        afterimage!.Draw();
        return window;
    }

    /// <summary>Puts the last picture into the window; a fast screen may ask for it more than once.</summary>
    public void Show()
    {
        Tryout.Dissolve(bars!);
        var picture = Finished();
        Gpu!.State.UseTarget(0);
        bars!.Draw(picture, Surround, SideBarColor, anew: false);
        afterimage!.Draw();
    }

    /// <summary>Softens a sudden change: what the window shows now fades away over the next pictures. Call it before the screen changes its shape.</summary>
    public void Dissolve()
    {
        if (Pictures == 0 || run.Time.Frame - drawnAt > StillFresh || afterimage!.BeganNow) return;
        afterimage.Begin(DrawWindow());
        BeginInterface(); // a picture may be under way
    }

    /// <summary>Takes the pictures off the card that nobody has seen lately and no coming scene has asked for.</summary>
    internal void PutAway(long since)
    {
        foreach (var picture in run.Content.All<Texture>()) picture.PutAway(since);
        foreach (var model in run.Content.All<ModelFile>())
            foreach (var material in model.Materials) material.Texture?.PutAway(since);
        gpu?.Sprites.Atlas.Clear(); // later, in the middle of a game, all that it shows would have to be unpacked again
        gpu?.EmptyGarbage(); // the next pictures come before the card draws again
    }

    /// <summary>The open scenes are gone: what the cameras saw last would keep them in memory.</summary>
    internal void ForgetView() => view?.Forget();

    /// <summary>The last picture, ready to be put into the window.</summary>
    internal RenderTarget Finished()
    {
        var picture = screen ?? Screen; // after a resize the last picture is stretched until the next is drawn
        Gpu!.State.Begin(null);
        picture.Resolve();
        Gpu.State.ClearScissor();
        return picture;
    }

    /// <summary>Fills the window with the side bars' colour: that is what a player sees before the first picture.</summary>
    internal void ShowPlain()
    {
        var gl = Gpu!.Gl;
        gl.ClearColor(SideBarColor.R, SideBarColor.G, SideBarColor.B, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit);
    }

    /// <summary>The window has lost what was drawn to it.</summary>
    internal void ForgetWindow() => bars?.Forget();

    internal void Add(Camera camera) => cameras.Add(camera);

    internal void Remove(Camera camera) => cameras.Remove(camera);

    internal bool Sees(Visual visual)
    {
        var bounds = visual.Bounds;
        foreach (var camera in cameras)
            if (camera.Shows(visual.Object.Layer) && camera.Sees(bounds)) return true;
        return false;
    }

    internal void DrawCameras()
    {
        var gpu = Gpu!;
        gpu.EmptyGarbage();
        gpu.WaitedFor.Clear();
        Visuals.CloseHoles();
        SortCameras();
        gpu.Pictures++;
        drawnAt = run.Time.Frame;
        Tryout.DrawSolids(view!);
        Screen.Use();
        Screen.HasJaggedEdges = false;
        Wipe(Clear.Color, SideBarColor);
        Surround.Layers.Clear();
        if (run.Scenes.IsHidden) return;
        var firstSeen = cameras.FindLastIndex(static c => c.WipesScreen);
        for (var i = 0; i < cameras.Count; i++)
        {
            var camera = cameras[i];
            if (camera.Target == null) run.Interface.DrawBehind(camera.Depth);
            if (camera.Target == null && i < firstSeen) continue; // its picture would be wiped away
            try
            {
                Draw(camera);
            }
            catch (Exception error)
            {
                run.Log.Error(camera, error);
            }
        }
        if (cameras.Count > 0 && Surround is { IsSeen: true, HasPainting: false }) Surround.OfferEdges(bars!.ReadEdges(Screen));
    }

    /// <summary>Everything drawn from here on lies flat on the screen.</summary>
    internal void BeginInterface()
    {
        var state = Gpu!.State;
        Gpu.Sprites.Atlas.MoveIn();
        Screen.Use();
        state.ClearScissor();
        state.SetDepth(false, false);
        state.SetCull(false);
        state.Set(Blend.Normal);
    }

    /// <summary>The picture is complete.</summary>
    internal void EndInterface()
    {
        Gpu!.State.Begin(null);
        Gpu.Sprites.EndFrame();
    }

    internal void Dispose()
    {
        screen?.Dispose();
        afterimage?.Dispose();
        gpu?.EmptyGarbage();
    }

    void Draw(Camera camera)
    {
        var state = Gpu!.State;
        var target = camera.Target ?? Screen;
        var port = camera.Viewport;
        var (x, y) = ((int)MathF.Round(port.X * target.Width), (int)MathF.Round(port.Y * target.Height));
        var (width, height) = ((int)MathF.Round((port.X + port.Width) * target.Width) - x, (int)MathF.Round((port.Y + port.Height) * target.Height) - y);
        if (width <= 0 || height <= 0) return;
        if (target.TopFirst) y = target.Height - y - height;

        view!.Begin(camera, Light, height, target.TopFirst);
        if (camera.WipesScreen) Surround.Layers.Clear();
        Visuals.Collect(view);
        Gpu.Sprites.Atlas.MoveIn();
        view.Solids.DrawShadows(Quality);

        target.Use();
        state.SetViewport(x, y, width, height);
        state.SetUpsideDown(target.TopFirst);
        if (port == Area.Whole) state.ClearScissor();
        else state.SetScissor(x, y, width, height);
        Wipe(camera.Clear, camera.Background);
        if (camera is { Clear: Clear.Color, Sky: { } sky }) backdrop!.Draw(view, camera.Background, sky, target.TopFirst);

        view.Solids.Draw();
        state.Set(Blend.Normal);
        state.SetDepth(true, false);
        state.SetCull(false);
        view.DrawFlats();
        if (view.HasHardEdges && target.Samples == 1) target.HasJaggedEdges = true;
        state.ClearScissor();
        if (camera.Target != null) target.Resolve();
    }

    void Wipe(Clear what, Color color)
    {
        if (what == Clear.Nothing) return;
        Gpu!.State.SetDepth(true, true);
        var paint = color.Premultiplied;
        Gpu.Gl.ClearColor(paint.X, paint.Y, paint.Z, paint.W);
        Gpu.Gl.Clear(what == Clear.Color ? ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit : ClearBufferMask.DepthBufferBit);
    }

    /// <summary>By depth; cameras of the same depth stay in the order in which they were switched on.</summary>
    void SortCameras()
    {
        for (var i = 1; i < cameras.Count; i++)
            for (var j = i; j > 0 && cameras[j].Depth < cameras[j - 1].Depth; j--)
                (cameras[j], cameras[j - 1]) = (cameras[j - 1], cameras[j]);
    }

    static Texture MakeDot()
    {
        const int side = 64;
        var pixels = new uint[side * side];
        for (var i = 0; i < pixels.Length; i++)
        {
            var away = new Vector2(i % side + 0.5f - side / 2, i / side + 0.5f - side / 2).Length() / (side / 2 - 1);
            var strength = Math.Clamp(1 - away, 0, 1);
            pixels[i] = Color.White.Fade(strength * strength * (3 - 2 * strength)).Packed;
        }
        return Texture.FromPixels(side, side, pixels, shares: true);
    }
}
