using Playhouse.Engine.Sound;
using Playhouse.Game.Hub;

namespace Playhouse.Stage.Play;

/// <summary>Speaks to the baby, softly and loudly and in several rooms, and counts what comes back once and whole.</summary>
public static class Hearing
{
    const int Frequency = 22050;
    const int Tries = 20, Moments = 500;
    const int Mixed = 800; // samples an update
    const float ShortestWord = 0.3f, Slack = 0.08f; // seconds

    static readonly (double Seconds, float Part)[] walls = [(0.09, 1), (0.107, 0.4f), (0.124, 0.3f), (0.157, 0.2f), (0.24, 0.1f)];
    static readonly float[] voices = [0.01f, 0.02f, 0.05f, 0.2f];
    /// <summary>How loud the baby's own voice comes back through the speakers, as part of what was played.</summary>
    static readonly float[] echoes = [0, 0.3f];

    static readonly (string Name, float Noise)[] rooms = [("pure silence", 0), ("quiet room", 0.001f), ("soft fan", 0.0025f), ("fan", 0.012f)];

    public static int Tell()
    {
        Console.WriteLine($"speech (RMS)  {string.Concat(rooms.Select(static room => $"{room.Name} {room.Noise}".PadRight(20)))}of {Tries} each");
        foreach (var voice in voices)
            Console.WriteLine($"{voice,-14}{string.Concat(rooms.Select(room => $"{Repeated(voice, room.Noise, Tries),-20}"))}");
        foreach (var echo in echoes)
            Console.WriteLine($"at random moments, while the baby has ideas of its own, echo {echo}: " +
                $"{Repeated(0.05f, 0.001f, Moments, hasIdeas: true, echo)} of {Moments}");
        return 0;
    }

    /// <summary>How many utterances come back; every fourth is one short word.</summary>
    /// <param name="voice">Its RMS, as <paramref name="noise"/> is the room's.</param>
    public static int Repeated(float voice, float noise, int tries, bool hasIdeas = false, float echo = 0)
    {
        using var player = new Player("Page_Main");
        var (ears, random, whole) = (player.The<Zelvora_RudozevScript>(), new Random(tries), 0);
        if (!hasIdeas) player.The<RudozevBehaviours>().actionsAnimationsNumber = 0;
        if (echo > 0) Echo(player, echo);
        var room = Noise(noise, seconds: 1);
        Listen(player, ears, room, 1); // it says hello
        for (var i = 0; i < tries; i++)
        {
            Listen(player, ears, room, hasIdeas ? 1 + 30 * random.NextSingle() : 1);
            var said = Utterance(player.Run.Content.Get<Clip>($"voice/phrase_{i % 30:00}"), voice, i % 4 == 0 ? ShortestWord : float.MaxValue);
            var least = said.Length + Zelvora_RudozevScript.preRecordSeconds / 2 - Slack;
            player.Run.Microphone.Hear(said);
            if (Listen(player, ears, room, 2 * said.Length + 3) is [var length] && length >= least) whole++;
        }
        return whole;
    }

    /// <summary>From now on the microphone hears the speakers, a little later and from the walls once more.</summary>
    public static void Echo(Player player, float volume)
    {
        var played = new float[Mixed];
        player.Run.Sound.LastSamples(played);
        if (played.AsSpan().ContainsAnyExcept(0))
        {
            var clip = new Clip("Echo", played, 60 * Mixed);
            foreach (var (delay, part) in walls) player.After(delay, () => player.Run.Microphone.Hear(clip, volume * part));
        }
        player.After(1 / 60.0, () => Echo(player, volume));
    }

    /// <summary>The hum of a fan.</summary>
    public static Clip Noise(float level, float seconds)
    {
        var (random, samples, deep) = (new Random(1), new float[(int)(seconds * Frequency)], 0f);
        for (var i = 0; i < samples.Length; i++) samples[i] = deep += (random.NextSingle() * 2 - 1 - deep) * 0.2f;
        return new("Fan", Levelled(samples, level), Frequency);
    }

    /// <summary>Plays for whole seconds and some more, and tells the lengths of what the baby repeated meanwhile.</summary>
    static List<float> Listen(Player player, Zelvora_RudozevScript ears, Clip room, float seconds)
    {
        var answers = new List<float>();
        for (var i = 0; i < seconds * 60; i++)
        {
            if (player.Run.Time.Frame % 60 == 1) player.Run.Microphone.Hear(room);
            var talked = ears.isRudozev;
            player.Update();
            if (ears.isRudozev && !talked) answers.Add(ears.voxOutput!.Clip!.Length);
        }
        return answers;
    }

    static Clip Utterance(Clip words, float level, float atMost)
    {
        var samples = new float[(int)(Math.Min(words.Length, atMost) * words.Frequency)];
        words.Read(0, samples);
        return new("Child", Levelled(samples, level), words.Frequency);
    }

    static float[] Levelled(float[] samples, float level)
    {
        var gain = level / Signal.Rms(samples);
        return [.. samples.Select(sample => sample * gain)];
    }
}
