/*
 * Writes damaged files into the test's folder, places sprites and a model that ask for them, draws
 * one frame, and then checks both the pixels and the run's error log.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Graphics;

[Collection("Drawing")]
public sealed class BrokenFileTests : InFolder
{
    /// <summary>A picture is decoded beside the game: one that breaks off is found out late, and must be shown and named all the same.</summary>
    [SkippableFact]
    public void What_cannot_be_read_is_shown_as_a_stand_in_and_named()
    {
        PictureFile.Save(Path.Combine(folder, "cut.png"), 90, 90, new uint[90 * 90]);
        var whole = File.ReadAllBytes(Path.Combine(folder, "cut.png"));
        // A PNG's signature and size header take 33 bytes, so the 60 that are kept still tell 90
        // by 90 while the pixels break off.
        File.WriteAllBytes(Path.Combine(folder, "cut.png"), whole[..60]);
        File.WriteAllText(Path.Combine(folder, "noise.png"), "no picture");
        File.WriteAllText(Path.Combine(folder, "noise.glb"), "no model");
        string[] pictures = ["cut", "noise", "missing"];

        using var easel = new Easel(new SceneObject("Camera")
        {
            Position = new(0, 0, -10),
            Components = { new Camera { Flat = true, Size = 2, Background = 0 } }
        });
        for (var i = 0; i < pictures.Length; i++)
            easel.Run.Scenes.Place(new SceneObject("Picture")
            {
                Position = new(0, i - 1, 0),
                Components = { new Sprite(Path.Combine(folder, pictures[i])) { Size = new(0.8f, 0.8f) } }
            });
        easel.Run.Scenes.Place(new SceneObject("Model") { Position = new(0, 9, 0), Components = { new Model(Path.Combine(folder, "noise")) } });
        easel.Draw();

        // Half the height, 160 pixels, spans Size = 2, so one unit is 80 pixels and the sprites at
        // -1, 0 and 1 have their middles at 80, 160 and 240.
        for (var i = 0; i < pictures.Length; i++)
            Assert.True(easel.At(90, 160 + (i - 1) * 80).A > 0.9f && easel.At(90, 160 + (i - 1) * 80).R > 0.5f, pictures[i]);
        // Three pictures and the model make four: the model at height 9 is out of the camera's
        // sight and is reported all the same.
        Assert.Equal(4, easel.Run.Log.Errors.Count);
        Assert.All(easel.Run.Log.Errors, error => Assert.Contains(folder, error));
        Assert.All(easel.Run.Log.Errors, error => Assert.Contains("Test", error));
    }
}
