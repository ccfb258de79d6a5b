using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>Plays its object's particles and movement in a steady beat, and lets its light flicker.</summary>
public sealed class AnimationLoopManagement : Component
{
    /// <summary>The beat, in tenths of a second.</summary>
    const int SecondsInterval = 20;

    const int Flickers = 3;
    const float FlickerTime = 0.5f;

    /// <summary>Tenths of a second.</summary>
    public float Counter;

    public bool LightOn, ParticleSystemOff = true;

    /// <summary>How far the light reaches.</summary>
    public float LightMin = 4, LightMax = 5;

    protected override void Update()
    {
        Counter += 10 * Time.Delta;
        if ((int)Counter % SecondsInterval != 0) return;
        if (!ParticleSystemOff)
        {
            Get<Particles>().Loops = true;
            Get<Particles>().Play();
            if (Get<ClipPlayer>() is { IsPlaying: false } player) player.Play();
        }
        if (LightOn) Begin(LightOnOff());
    }

    IEnumerator<Wait> LightOnOff()
    {
        var light = Get<PointLight>();
        for (var i = 0; i < Flickers; i++)
        {
            if (i > 0) yield return Wait.Seconds(FlickerTime);
            light.Reach = LightMax;
            yield return Wait.Seconds(FlickerTime);
            light.Reach = LightMin;
        }
    }
}
