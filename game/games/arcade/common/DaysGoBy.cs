using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.Common;

/// <summary>Beside a scene's light: blends from one time of day to the next.</summary>
/// <param name="number">Which one it is now, counted from 0; after the last comes the first again.</param>
public sealed class DaysGoBy(Camera camera, Func<int> number, params Daylight[] days) : Component
{
    const float ChangeTime = 1.2f; // seconds

    int now;
    float changed;

    protected override void Wake() => Show(days[0], days[0], 1);

    protected override void Update()
    {
        if (number() != now) (now, changed) = (number(), 0);
        else if (changed >= ChangeTime) return;
        changed += Time.Delta;
        Show(days[(now + days.Length - 1) % days.Length], days[now % days.Length], Math.Min(1, changed / ChangeTime));
    }

    void Show(Daylight from, Daylight to, float part)
    {
        var light = Get<SceneLight>();
        (camera.Sky, camera.Background) = (Color.Mix(from.Sky, to.Sky, part), Color.Mix(from.Haze, to.Haze, part));
        (light.Key, light.Sky) = (Vector3.Lerp(from.Sun, to.Sun, part), Vector3.Lerp(from.FromSky, to.FromSky, part));
        light.KeyFrom = Vector3.Lerp(from.SunFrom, to.SunFrom, part);
    }
}
