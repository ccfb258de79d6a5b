using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Where a run begins and where a stage ends.</summary>
public sealed partial class TownBuilder
{
    /// <summary>
    /// The first block of a run: nothing to run into, but coins, which change lanes, so that going after them pays. Houses stand behind the player
    /// too; cars end there.
    /// </summary>
    /// <param name="next">In endless runs one of these follows.</param>
    public SceneObject Start(List<SceneObject> next)
    {
        var sides = town.Sides.Keys.ToArray();
        var block = Plain(town.Name + "_start", string.Join(' ', sides[..4]), string.Join(' ', sides[2..6]), -Frontage.Length);
        Add(block, OnRoad([(66, ".*.*"), (82, "*.*.")]));
        block.Children.Add(new("Behind the start")
        {
            Position = new(0, Street.Surface + 1, 0),
            Components =
            {
                new BoxCollider { Size = new(2 * Ground.Edge, 2, 40), IsTrigger = true },
                new Body { Motion = Motion.Kinematic }, new DeleteOnCollistion(),
            },
        });
        block.Children.Add(GroundAt("Ground behind", -Length));
        block.Components.Add(new DependenceScript { Dependence = next });
        return block;
    }

    /// <summary>Takes the place of the town's junction when that is cleared: the same houses, and nothing on the road.</summary>
    public SceneObject Empty()
    {
        var plan = town.Blocks.First(static plan => plan.IsJunction);
        var block = Plain(town.Name + "_empty", plan.Left, plan.Right);
        AddExtras(block, plan.Extras);
        block.Components.Add(new DontPoolThis());
        return block;
    }

    /// <summary>The end of a stage: the street leads into the house where the neighbours wait.</summary>
    public SceneObject End()
    {
        const float finish = 78, door = 83;
        var side = town.Sides.Keys.First();
        var block = Plain(town.Name + "_end", $"{side} {side}", $"{side} {side}");
        var house = Models.Take("runner/props", "home");
        (house.Name, house.Position) = ("House", new(0, Street.Surface, door));
        var moves = new Animator(Antics.House);
        house.Components.Add(moves);
        house.Components.Add(new BoxCollider { Size = new(5, 4, 1), Offset = new(0, 2, 2), IsTrigger = true });
        house.Components.Add(HouseParty.Prepare(house, moves));
        foreach (var neighbour in HouseParty.Neighbours()) house.Children.Add(neighbour);
        var inside = new SceneObject("Inside") { Position = new(0, Street.Surface + 1.1f, door + 5) };
        block.Children.Add(house);
        block.Children.Add(inside);
        block.Children.Add(new("Finish")
        {
            Tag = Tags.WinTrigger,
            Layer = Layers.Obstacles,
            Position = new(0, Street.Surface, finish),
            Components =
            {
                new BoxCollider { Size = new(14, 16, 2), Offset = new(0, 8, 0), IsTrigger = true },
                new WinTrigger { GoToPoint = inside, Anm = moves },
            },
        });
        foreach (var (x, z) in ((float, float)[])[(-16, 104), (14, 108), (-2, 116)])
        {
            var hill = Extra("hill");
            hill.Position = new(x, Street.Surface, z);
            block.Children.Add(hill);
        }
        return block;
    }
}
