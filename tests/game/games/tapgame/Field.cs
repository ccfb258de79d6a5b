/*
 * Prepares a tap-game level as an empty, weightless space in which tests place pieces by hand and
 * tap them. The constructor starts the real scene, lets one frame pass, then stops the spawner and
 * clears its container. Pieces added later become children of that container, so they are counted
 * and found like spawned ones. Disposing fails the test if anything was logged as an error.
 */
using System.Numerics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.TapGame;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.TapGame;

/// <summary>A tap game with nothing in it and nothing falling: things hang where a test puts them.</summary>
class Field : IDisposable
{
    public Field(int group = 1, int level = 1, string game = "PokeSweet", bool wide = false)
    {
        Player = Play(game, group, level, wide: wide);
        Player.Run.Physics.Gravity = Vector3.Zero;
        Player.Update();
        Spawner.Enabled = false;
        Spawner.StopRoutines();
        // The copy is needed because removing a piece changes the list of children being walked.
        foreach (var piece in Spawner.Object.Children.ToArray()) piece.RemoveNow();
    }

    /// <summary>The game's scene as it is, at a level.</summary>
    public static Player Play(string game, int group, int level, int seed = 1, bool wide = false) => new(game + "_InApp_Game", new()
    {
        Seed = seed, Width = wide ? 960 : 540, Height = wide ? 540 : 960,
        Preferences = { [game + "_LevelManager_CurrentGroup"] = $"{group}", [game + "_LevelManager_CurrentLevel"] = $"{level}" },
    });

    public Player Player { get; }
    public instantiate_csharp Spawner => Player.The<instantiate_csharp>();
    public clickdetecting_csharp Hand => Player.The<clickdetecting_csharp>();
    public winlost_csharp Timer => Player.The<winlost_csharp>();
    public int Pieces => Spawner.Object.Children.Count(static p => p.ActiveInTree);

    public SceneObject Add(float x, float y, int kind = 0) => Add(Spawner.touchablesArray[kind], x, y);

    public SceneObject Add(SceneObject template, float x, float y)
    {
        var piece = template.Copy(new(x, y, 0));
        piece.SetParent(Spawner.Object);
        return piece;
    }

    /// <summary>Hangs up pieces of one kind by honeycomb places, one unit apart, and taps the first.</summary>
    public int Tap(string places, int kind = 0)
    {
        // A place "q,r" lies q units to the right and r rows up, each row shifted by half a unit.
        // So "0,1" is 0.5 right and 0.866 up of "0,0", exactly one unit away.
        var pieces = places.Split(' ').Select(place => place.Split(',').Select(float.Parse).ToArray())
            .Select(p => Add(0.3f + p[0] + p[1] / 2, 3.5f + p[1] * 0.8660254f, kind)).ToList();
        // One frame lets the game take in the new pieces before the tap.
        Player.Update();
        Player.Tap(pieces[0]);
        Player.Seconds(0.3);
        // This is the total so far, not the gain of this tap, so repeated calls in one field add
        // up.
        return Hand.counterScore;
    }

    public void Dispose()
    {
        Assert.Empty(Player.Run.Log.Errors);
        Player.Dispose();
    }
}
