/*
 * Fills the page after a crash with numbers that count up. Wake finds the groups and labels by the
 * paths that Pages.RestartMenu lays out, and Show starts CountUp, which picks the normal or the
 * record version and runs Count for each label. Metres writes the distances at each step.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>After a crash: how far it went, what it brought, and how to go on.</summary>
public sealed class RestartMenu : MenuScreen
{
    const float CountTime = 0.5f, Jump = 1.5f, JumpTime = 0.3f, RecordJumpTime = 0.5f;

    Group normalScreen = null!, newRecordScreen = null!;
    Label distanceText = null!, oldRecordText = null!, newRecordText = null!, creditScoreText = null!;

    public override void Show(float fade, TransitionDirection direction)
    {
        // Returning from a page opened on top of this one leaves the finished numbers as they are.
        if (direction == TransitionDirection.Forward) CountUp();
        base.Show(fade, direction);
    }

    /// <summary>Makes a thing jump for joy: it ends as large as it was.</summary>
    public static void KickItem(SceneObject item, float amount, float time) => item.ScaleTo(item.Scale * amount, time, Ease.Kick);

    protected override void Wake()
    {
        base.Wake();
        (normalScreen, newRecordScreen) = (Object.Child("NormalScreen").Get<Group>(), Object.Child("NewRecordScreen").Get<Group>());
        (distanceText, oldRecordText) = (Text("NormalScreen/DistanceMeters"), Text("NormalScreen/RecordMeters"));
        (newRecordText, creditScoreText) = (Text("NewRecordScreen/NewRecordMeters"), Text("CreditScore"));
    }

    void CountUp()
    {
        var (distance, record) = (GameSpaceRacerManager.LevelXManager.TotalDistance, GameSpaceRacerManager.RecordDistance);
        // An exact comparison, so the manager must have stored the new record before this page is
        // shown: 500 against 500 is a record, 499.9 against 500 is not.
        var isRecord = distance == record;
        (normalScreen.Opacity, newRecordScreen.Opacity) = isRecord ? (0, 1) : (1, 0);
        if (isRecord)
        {
            Count(newRecordText, record, 0.2f, RecordJumpTime, Metres.Show);
        }
        else
        {
            Count(distanceText, distance, 0.2f, JumpTime, Metres.Show);
            Count(oldRecordText, record, 0.5f, JumpTime, Metres.Show);
        }
        // Starts as the count before it ends: 0.2 + 0.5 = 0.7 after a record, otherwise 0.5 + 0.5
        // = 1.
        Count(creditScoreText, GameSpaceRacerManager.CreditsThisRace, isRecord ? 0.7f : 1, JumpTime,
            static (label, credits) => label.Text = $"+{(int)credits}");
    }

    static void Count(Label label, float goal, float delay, float jumpTime, Action<Label, float> show)
    {
        // Without this the label would show the last race's number during the delay.
        show(label, 0);
        label.Object.Over(CountTime, part => show(label, goal * part), Ease.OutCubic).After(delay)
            .WhenDone(() => KickItem(label.Object, Jump, jumpTime));
    }

    Label Text(string path) => Object.Child(path).Get<Label>();
}

/// <summary>Writes a distance as "123m" without making a text of it.</summary>
static class Metres
{
    public static void Show(Label label, float distance)
    {
        // The longest int has 11 characters, so 16 also hold the "m". Parts of a metre round up:
        // 12.1 becomes "13m".
        Span<char> letters = stackalloc char[16];
        ((int)MathF.Ceiling(distance)).TryFormat(letters, out var count, default, System.Globalization.CultureInfo.InvariantCulture);
        letters[count] = 'm';
        label.Set(letters[..(count + 1)]);
    }
}
