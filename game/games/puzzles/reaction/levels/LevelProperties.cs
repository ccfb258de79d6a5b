using System.Globalization;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Puzzles.ReactionGame;

/// <summary>A level: where it is played, what pops up there and how fast.</summary>
public sealed class LevelProperties
{
    const int Fields = 7;

    /// <summary>The place behind it.</summary>
    public required Texture Bg { get; init; }

    /// <summary>To be tapped.</summary>
    public required Texture[] RightObject { get; init; }

    /// <summary>To be left alone.</summary>
    public required Texture[] WrongObject { get; init; }

    /// <summary>Pictures in an attempt.</summary>
    public required int NumberOfObjects { get; init; }

    /// <summary>Chance of a right picture, 0 to 100.</summary>
    public required float RightObjectsPercentage { get; init; }

    /// <summary>Seconds that a picture stays.</summary>
    public required float AppearingTime { get; init; }

    /// <summary>Seconds from one picture to the next.</summary>
    public required Spread MinMaxSpawnTime { get; init; }

    public bool Cleared { get; set; }
    public bool UnLocked { get; set; }

    /// <summary>
    /// Reads an entry such as "2_0,3_1_20_70_1.5_0.5,1.2": place, right and wrong pictures by their numbers, how many come, the part of
    /// right ones, how long they stay and how soon the next one follows. Fields after these mean nothing.
    /// </summary>
    /// <exception cref="FormatException">The entry cannot be played.</exception>
    public static LevelProperties Read(string entry, LevelGeneratorData data)
    {
        var fields = entry.Split('_');
        if (fields.Length < Fields) throw new FormatException($"{fields.Length} fields in place of {Fields}");
        var spawn = List(fields[6], Number);
        var level = new LevelProperties
        {
            Bg = One(data.Bgs, fields[0]),
            RightObject = List(fields[1], number => One(data.RightObjects, number)),
            WrongObject = List(fields[2], number => One(data.WrongObjects, number)),
            NumberOfObjects = Whole(fields[3]),
            RightObjectsPercentage = Number(fields[4]),
            AppearingTime = Number(fields[5]),
            MinMaxSpawnTime = spawn is [var least, var most] ? (least, most) : throw new FormatException($"\"{fields[6]}\" are not two waits"),
        };
        if (level.RightObject.Length + level.WrongObject.Length == 0) throw new FormatException("no pictures");
        if (level.NumberOfObjects < 1 || level.AppearingTime <= 0) throw new FormatException("nothing ever appears");
        return level;
    }

    /// <summary>A right picture or a wrong one, as chance wants it.</summary>
    public (Texture Picture, bool IsRight) Draw(Random random)
    {
        var isRight = random.Between(0f, 100f) < RightObjectsPercentage;
        if ((isRight ? RightObject : WrongObject).Length == 0) isRight = !isRight;
        return (random.Pick(isRight ? RightObject : WrongObject), isRight);
    }

    static T[] List<T>(string text, Func<string, T> read) => [.. text.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(read)];

    static Texture One(Texture[] pictures, string number) =>
        Whole(number) is >= 0 and var index && index < pictures.Length ? pictures[index] : throw new FormatException($"there is no picture {number}");

    static int Whole(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    static float Number(string text) =>
        float.Parse(text, CultureInfo.InvariantCulture) is >= 0 and < 1000 and var number ? number : throw new FormatException($"{text} is out of range");
}
