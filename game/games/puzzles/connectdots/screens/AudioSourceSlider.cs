using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>Lets the slider beside it set how loud a sound source is.</summary>
/// <param name="audioSourceIndex">Of those that all scenes of the game share.</param>
public sealed class AudioSourceSlider(int audioSourceIndex) : Component
{
    AudioSource Source => GeneralCanvas.instance.audioSources[audioSourceIndex];

    protected override void Start()
    {
        var slider = Get<Slider>();
        slider.Value = Source.Volume;
        slider.Changed = value => Source.Volume = value;
    }
}
