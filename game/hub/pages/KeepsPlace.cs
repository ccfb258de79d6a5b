using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>Who comes back from a game finds the list where it was.</summary>
sealed class KeepsPlace : Component
{
    static readonly PerRun<float> place = new(static () => 0);

    protected override void Start()
    {
        var list = Get<ScrollView>();
        list.Show(0); // measures it
        list.Offset = Math.Min(place.Value, list.Most);
    }

    protected override void SwitchedOff() => place.Value = Get<ScrollView>().Offset;
}
