using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>What hangs over the street where a run begins: the line of its city, or those of all three one after another.</summary>
static class Welcome
{
    const float First = 34, Gap = 9; // units ahead of the player, and from line to line

    public static SceneObject Make()
    {
        var (lanterns, washing, bunting) = (Line("china", "lanterns", 0), Line("italy", "washing", 1), Line("normal", "bunting", 2));
        var gift = Models.Take("runner/normal", "balloons");
        gift.Position = new(-Ground.Houses + 2, Street.Surface + Ground.Step, Street.Start + First - Gap);
        return new("Welcome")
        {
            Components = { new SwitchTown { City0 = { gift }, City1 = { lanterns }, CityItaly = { washing }, CityMiixed = { lanterns, washing, bunting } } },
            Children = { gift, lanterns, washing, bunting },
        };
    }

    static SceneObject Line(string town, string thing, int place)
    {
        var line = Models.Moving("runner/" + town, thing);
        line.Position = new(0, Street.Surface, Street.Start + First + place * Gap);
        line.Active = false;
        return line;
    }
}
