/*
 * Builds a viewer for one model: camera, light and floor are fixed, and the baby carries the
 * model, its clip player and a Chooser that draws the buttons. The Chooser keeps no state. In each
 * GUI pass it lays out its buttons afresh, and a press goes straight to the Customizer or the
 * ClipPlayer on the same object.
 */
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Hub;

namespace Playhouse.Stage.Features;

/// <summary>The hero alone: a button for every movement, arrows for everything that it can wear.</summary>
sealed class BabyScene : Scene
{
    /// <summary>All clips that single games load with the baby.</summary>
    readonly IEnumerable<string> packs = Directory.GetFiles(Path.Combine(Run.Current.Content.Folder, "models/baby"), "*.glb")
        .Order().Select(static file => "baby/" + Path.GetFileNameWithoutExtension(file));

    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Main Camera") { Position = new(0, 0.3f, -13), Turn = new(2, 0, 0), Components = { new Camera { FieldOfView = 30, Background = Palette.Sky } } },
        new("Light") { Components = { new SceneLight { FogStart = 16, FogEnd = 26 } } },
        new("Floor") { Components = { new MeshVisual(Toy.Floor(80, 80), new Material(Palette.Floor)) } },
        new("Baby")
        {
            Components =
            {
                new Model("baby") { Moves = [.. packs] }, new ClipPlayer("idle_0") { Loops = true },
                new Outfit(), new Customizer(), new Chooser(),
            },
        },
    ];

    sealed class Chooser : Component
    {
        const int Columns = 6;

        /// <summary>
        /// Each slot becomes one button of the top row, whose width is divided by the length of
        /// this array, so a further slot only makes the buttons narrower.
        /// </summary>
        static readonly (string Name, int Slot)[] slots =
            [("clothes", Equipment.Clothes), ("glasses", Equipment.Glasses), ("hat", Equipment.Hat), ("skin", Equipment.Skin), ("eyes", Equipment.Eyes)];

        protected override void DrawGui()
        {
            var gui = Run.Gui;
            var (width, height) = (gui.Width / Columns, gui.Height / 40);
            for (var i = 0; i < slots.Length; i++)
                if (gui.Button(new(gui.Width / slots.Length * i, 0, gui.Width / slots.Length - 2, height * 2), slots[i].Name))
                    Get<Customizer>().NextItem(slots[i].Slot);

            var clips = Get<Model>().AllClips;
            // The row count is rounded up so that the grid ends at the bottom edge: 14 clips in 6
            // columns give (14 + 5) / 6 = 3 rows.
            var top = gui.Height - height * ((clips.Count + Columns - 1) / Columns);
            // Remainder and whole division place a clip: number 8 lands in column 2 of row 1, both
            // counted from 0.
            for (var i = 0; i < clips.Count; i++)
                if (gui.Button(new(i % Columns * width, top + i / Columns * height, width - 2, height - 2), clips[i].Name))
                    Get<ClipPlayer>().Play(clips[i].Name, fade: 0.25f, loops: true);
        }
    }
}
