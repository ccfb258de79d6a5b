using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Common;

/// <summary>Bunny, cat and monkey: toys that walk, wave and eat.</summary>
static class ToyAnimal
{
    const string Model = "forest/animals", Hats = "forest/things";

    public static readonly string[] Kinds = ["bunny", "cat", "monkey"];

    static readonly (string Part, string Name)[] parts =
        [("head", "Head"), ("arm_left", "LeftArm"), ("arm_right", "RightArm"), ("foot_left", "LeftFoot"), ("foot_right", "RightFoot")];

    /// <summary>Looks along its object's forward direction; its parts have the names that <see cref="AnimalMoves"/> uses.</summary>
    public static SceneObject Make(int kind, string hat = "")
    {
        var body = Solid.Take(Model, Kinds[kind]);
        foreach (var (part, name) in parts) body.Child($"{Kinds[kind]}_{part}").Name = name;
        body.Name = "Body";
        if (hat != "")
        {
            var worn = ModelTree.Read(Hats, hat);
            worn.Position = new(0, 0.92f, 0);
            body.Child("Head").Children.Add(worn);
        }
        return new("Look") { Children = { new("Front") { Turn = new(0, 180, 0), Children = { body } } } };
    }
}
