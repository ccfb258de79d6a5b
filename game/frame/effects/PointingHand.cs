using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>
/// The hand that shows what to touch, for nobody here can read. It points at things of the world and of canvases alike.
/// It lies on the canvas above it, or else on one of its own.
/// </summary>
public sealed class PointingHand : Element
{
    const float Size = 300; // canvas units
    const float Comes = 0.3f, Goes = 0.25f, Beat = 0.9f, StrokeTime = 0.6f, Stays = 3.4f; // seconds
    const float Presses = 0.3f, TakeTime = 1.1f, Holds = 0.25f; // of a stroke that takes things along: before it, and at its end
    const float Lands = 1.5f * Comes, Wave = 0.45f, Pop = 0.4f; // when a stroke's finger is down; how long one sees that it presses and lets go
    const float Lift = 50, Follow = 20;

    /// <summary>On a way up or down it comes from the side: it would hide the dots, or leave the picture (radians).</summary>
    const float Aside = -0.85f;

    /// <summary>So much longer and larger is a stroke that must not be overlooked.</summary>
    const float Plainly = 1.4f;

    /// <summary>Right of this part of the picture the hand comes from the left, to stay in it.</summary>
    const float Mirrors = 0.8f;

    /// <summary>With less room than this below its target it comes from above (canvas units).</summary>
    const float Turns = Size * 0.9f;

    /// <summary>As parts of the hand's picture.</summary>
    public static readonly Vector2 FingerTip = new(0.32f, 0.11f);

    readonly Texture picture = Run.Content.Get<Texture>("ui/hand");
    readonly Func<SceneObject?> wanted;
    float patience, lasts = float.PositiveInfinity, size = 1;
    float setsOff = 2 * Comes, strokeTime = StrokeTime, letsGo = 2 * Comes + StrokeTime; // seconds, of a stroke
    bool isOnMenu, takes;
    Vector3 stroke;
    float quiet, shown, presence, drawnAt;
    Vector2? place;
    SceneObject? chosen;

    /// <summary>Keeps tapping at a thing and follows it; while there is none, the hand is away.</summary>
    public PointingHand(Func<SceneObject?> target) => wanted = target;

    /// <summary>
    /// For taps that must keep time with something else: how far the finger is off its target now, 0 to 1. Down to -1 it presses so that one sees
    /// how long.
    /// </summary>
    public Func<float>? Lifted { get; init; }

    /// <summary>It comes from above its target, where it would hide something below.</summary>
    public bool FromAbove { get; set; }

    /// <summary>It never comes from above, and rather leaves a part of its sleeve outside the picture.</summary>
    public bool FromBelow { get; init; }

    /// <summary>It comes from the left, where there is room for it.</summary>
    public bool FromLeft { get; set; }

    /// <summary>How far it strokes, in the world; nothing when it taps.</summary>
    public Vector3 Reach => stroke;

    /// <summary>What it points at now, or null.</summary>
    public SceneObject? Target => IsOn && (patience > 0 ? chosen : wanted()) is { ActiveInTree: true } target ? target : null;

    /// <summary>The last picture shows it, or a part of it while it comes and goes.</summary>
    public bool IsSeen { get; private set; }

    /// <summary>Shows what to touch next whenever nobody has touched anything for some seconds.</summary>
    public static SceneObject WhenIdle(Func<SceneObject?> next, float patience = 4) =>
        new("Hint") { Components = { new PointingHand(next) { patience = patience } } };

    /// <summary>Shows the way on from a page that has only one, again and again, however often something else is touched.</summary>
    public static SceneObject OnMenu(Func<SceneObject?> next, float patience = 4) =>
        new("Hint") { Components = { new PointingHand(next) { patience = patience, isOnMenu = true } } };

    /// <summary>Draws one stroke between two points of the world, then goes. Hung on something that moves, the hand goes along.</summary>
    /// <param name="presses">How long it lies there before it sets off: not at all where there is no time to lose.</param>
    public static SceneObject Stroke(Vector3 from, Vector3 to, float presses = Comes)
    {
        var setsOff = Comes + presses;
        var item = Once(from, to - from, setsOff + StrokeTime + Goes);
        var hand = item.Get<PointingHand>();
        (hand.setsOff, hand.letsGo) = (setsOff, setsOff + StrokeTime);
        return item;
    }

    /// <summary>
    /// Shows that things can be drawn: presses on the first of them, takes all along on one stroke, and lets go, so that they spring back. A child
    /// that strokes itself ends it; taps don't.
    /// </summary>
    /// <param name="grip">From that thing's place to where the finger lies, in the world.</param>
    /// <param name="plainly">For who has only tapped so far.</param>
    /// <param name="things">And how far each goes, in the world.</param>
    public static SceneObject Take(Vector3 grip, bool plainly, params ReadOnlySpan<(SceneObject Thing, Vector3 Way)> things)
    {
        var size = plainly ? Plainly : 1;
        var (presses, goes, holds) = (Presses * size, TakeTime * size, Holds * size);
        var setsOff = Lands + presses;
        // The hand lags a little behind its own place.
        foreach (var (thing, way) in things)
        {
            var isHeld = thing == things[0].Thing;
            Lean.Along(thing, isHeld ? way + Lean.InFront : way, setsOff + 1 / Follow, goes, holds, isHeld ? presses : 0);
        }
        var item = Once(things[0].Thing.WorldPosition + grip, things[0].Way, setsOff + goes + holds + Goes);
        var hand = item.Get<PointingHand>();
        (hand.takes, hand.size, hand.setsOff, hand.strokeTime, hand.letsGo) = (true, size, setsOff, goes, setsOff + goes + holds);
        return item;
    }

    static SceneObject Once(Vector3 at, Vector3 stroke, float seconds)
    {
        var item = new SceneObject("Pointing hand") { Position = at };
        item.Components.Add(new PointingHand(() => item) { stroke = stroke, lasts = seconds });
        Scenes.Place(item);
        return item;
    }

    /// <summary>What it shows need not be done any more.</summary>
    public void Leave() => lasts = Math.Min(lasts, shown);

    protected override void Wake()
    {
        picture.Foresee();
        if (Object.FindAbove<Canvas>() == null) Object.Add(new Canvas { TakesTouches = false });
    }

    protected override void SwitchedOff() => (quiet, shown, presence, place, chosen, IsSeen) = (0, 0, 0, null, null, false);

    protected override void Update()
    {
        var step = Time.RealDelta;
        if (patience > 0) WaitForQuiet();
        if (takes && Lean.IsStroked()) Leave();
        var isWanted = Target != null && shown < lasts;
        presence = Math.Clamp(presence + (isWanted ? step / Comes : -step / Goes), 0, 1);
        if (presence > 0) shown += step;
        else if (shown >= lasts) Object.Remove();
        else (shown, place) = (0, null);
    }

    protected override void Draw(SpriteBatch batch)
    {
        IsSeen = false;
        if (presence == 0) return;
        var caughtUp = Math.Min(1, Follow * (Time.RealNow - drawnAt)); // not every update is drawn
        drawnAt = Time.RealNow;
        if (Target is { } target && Seen(target) is { } now) place = Vector2.Lerp(place ?? now, now, caughtUp);
        if (place is not { } tip) return;

        var lifted = stroke == default ? Lifted?.Invoke() ?? Tapping() : Stroking();
        var turn = 0f;
        if (stroke != default && OnPicture(Object, Object.WorldPosition) is { } start && OnPicture(Object, Object.WorldPosition + stroke) is { } end)
        {
            DrawMarks(new(batch, Pane, presence, size), start, end, tip);
            if (Math.Abs(end.Y - start.Y) > Math.Abs(end.X - start.X)) turn = Aside;
        }
        if (stroke == default && lifted < 0) new StrokeMarks(batch, Pane, presence, size).Hold(tip, -lifted);
        var isMirrored = tip.X > Mirrors * Run.Screen.Width || (FromLeft && tip.X > Turns * size * Pane.Pixels);
        var side = stroke == default && isMirrored ? -1 : 1;
        var hasRoomBelow = FromBelow || Run.Screen.Height - tip.Y >= Turns * size * Pane.Pixels;
        var up = turn == 0 && (FromAbove || !hasRoomBelow) ? -1 : 1;
        var scale = Pane.Pixels * size * (0.9f + 0.12f * lifted) * float.Lerp(0.6f, 1, Ease.OutBack.At(presence));
        var off = new Vector2(0.6f * side, up) * Lift * size * Math.Max(0, lifted) * Pane.Pixels;
        var placed = Matrix3x2.CreateScale(scale * side, scale * up) * Matrix3x2.CreateTranslation(off)
            * Matrix3x2.CreateRotation(turn) * Matrix3x2.CreateTranslation(tip);
        var area = new Area(-FingerTip.X * Size, -FingerTip.Y * Size, Size, Size);
        batch.Add(picture, Sheet.OnScreen(placed), area, Area.Whole, Pane.Paint(Color.White.Fade(presence)));
        IsSeen = true;
    }

    void WaitForQuiet()
    {
        quiet += Time.RealDelta;
        if (IsSentAway() || quiet > patience + Stays) (quiet, chosen) = (0, null);
        if (quiet <= patience) return;
        chosen ??= wanted();
        if (chosen is not { ActiveInTree: true }) (quiet, chosen) = (patience, null); // it comes with the thing
    }

    /// <summary>By any touch; on a menu only when the child goes on, or when a touch made something else the thing to show.</summary>
    bool IsSentAway()
    {
        var isTouched = false;
        foreach (var finger in Run.Input.Fingers) isTouched |= !finger.IsAtRest;
        if (!isOnMenu) return isTouched;
        return Way.IsTaken || (isTouched && chosen != null && chosen != wanted());
    }

    /// <summary>How far the finger is off its target, 0 to 1: it goes back slowly and comes down quickly.</summary>
    float Tapping()
    {
        var beat = (shown / Beat + 0.4f) % 1;
        return beat < 0.65f ? Ease.OutSine.At(beat / 0.65f) : 1 - Ease.InSine.At((beat - 0.65f) / 0.35f);
    }

    /// <summary>The same for a stroke: the finger comes down, sinks into what it presses, and is off again when it lets go.</summary>
    float Stroking()
    {
        if (shown > letsGo) return 1.6f * Ease.OutSine.At((shown - letsGo) / Goes);
        return 1.6f * (1 - Ease.InSine.At(shown / Lands)) - Ease.OutBack.At((shown - Lands) / Comes);
    }

    void DrawMarks(StrokeMarks marks, Vector2 start, Vector2 end, Vector2 tip)
    {
        marks.Press(tip, (shown - Lands) / Wave);
        if (shown > setsOff) marks.Way(start, end, tip);
        marks.Pop(tip, (shown - letsGo) / Pop);
    }

    /// <summary>Picture pixels from the top left; none while the thing is not laid out or no camera looks.</summary>
    Vector2? Seen(SceneObject target)
    {
        if (target != Object && target.FindAbove<Canvas>() != null)
            return target.FindBelow<Element>() is { Pane: { Opacity: > 0 } pane } ? pane.Middle : null;
        return OnPicture(target, target.WorldPosition + stroke * Ease.InOutSine.At((shown - setsOff) / strokeTime));
    }

    Vector2? OnPicture(SceneObject target, Vector3 place)
    {
        if (Run.Graphics.CameraFor(target) is not { } camera) return null;
        var at = camera.WorldToScreen(place);
        return new(at.X, Run.Screen.Height - at.Y);
    }
}
