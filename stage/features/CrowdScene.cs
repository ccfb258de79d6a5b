/*
 * Fills a scene with objects and logs the average time of two engine calls. The members are the
 * load, and the Clock measures once, in its Start, with the crowd as the search space. Results go
 * only to the log.
 */
using System.Diagnostics;
using System.Globalization;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Stage.Features;

/// <summary>
/// Five thousand objects, three thousand components that are asked in every update, a thousand routines that wait. Tells what a search and
/// a message cost.
/// </summary>
sealed class CrowdScene : Scene
{
    /// <summary>
    /// The groups overlap: numbers 0 to 999 update and wait, 1000 to 2999 only update, and 3000 to
    /// 4999 carry no component.
    /// </summary>
    const int Everybody = 5000, Members = 3000, Waiting = 1000;

    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Camera") { Components = { new Camera() } },
        .. Enumerable.Range(0, Everybody).Select(static number =>
        {
            var item = new SceneObject("Member " + number);
            if (number < Members) item.Components.Add(new Member { Waits = number < Waiting });
            return item;
        }),
        new("Clock") { Components = { new Clock() } },
    ];

    sealed class Member : Component
    {
        /// <summary>
        /// Must be set before Start, which reads it once.
        /// </summary>
        public bool Waits;
        int heard;

        protected override void Start()
        {
            if (Waits) Begin(Sleep());
        }

        protected override void Update() { }

        /// <summary>
        /// Reached by name through Send, so the string in Clock has to change along with it.
        /// </summary>
        void Hear() => heard++;

        static IEnumerator<Wait> Sleep()
        {
            yield return Wait.Seconds(10_000);
        }
    }

    sealed class Clock : Component
    {
        const int Times = 100_000;

        protected override void Start()
        {
            var last = Scenes.Get("Member 4999");
            var first = Scenes.Get("Member 0");
            Tell("search by name", () => last = Scenes.Get("Member 2500"));
            Tell("message to one component", () => first.Send("Hear"));
        }

        static void Tell(string what, Action call)
        {
            // An untimed round first, which keeps one-time costs such as JIT compilation largely
            // out of the average.
            for (var i = 0; i < Times; i++) call();
            var start = Stopwatch.GetTimestamp();
            for (var i = 0; i < Times; i++) call();
            // A timed round of 50 ms, or 50,000 µs, would be logged as 0.5.
            Log.Info($"{what} µs: {(Stopwatch.GetElapsedTime(start).TotalMicroseconds / Times).ToString("0.###", CultureInfo.InvariantCulture)}");
        }
    }
}
