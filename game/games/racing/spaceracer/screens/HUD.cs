/*
 * Shows the race's figures and slides them in and out sideways. Update copies the values from the
 * game manager each frame, so nobody has to report a change. Show and Hide both go through Move,
 * which keeps a single transition running. Start finds the labels by their objects' names.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>Distance, record and spare lives during a race.</summary>
public sealed class HUD : Component
{
    const float Slide = 80, SlideTime = 0.5f, Jump = 1.5f, JumpTime = 0.5f, JumpDelay = 0.1f;

    Group canvasGroup = null!;
    Label distanceText = null!, recordText = null!, lifesText = null!;
    Tween? transition;

    public void Show() => Move(-Slide, 0, 1, Ease.OutCubic);

    public void Hide() => Move(0, -Slide, 0, Ease.InCubic);

    public void OnNewRecord()
    {
        distanceText.Object.ScaleTo(Jump, JumpTime, Ease.Kick);
        // Starts 0.1 s after the distance, so the two jumps overlap.
        recordText.Object.ScaleTo(Jump, JumpTime, Ease.Kick).After(JumpDelay);
    }

    protected override void Start()
    {
        canvasGroup = Get<Group>();
        (distanceText, recordText, lifesText) = (Text("DistanceMeters"), Text("RecordMeters"), Text("LifesAmount"));
        // Stays unseen until the first Show.
        canvasGroup.Opacity = 0;
    }

    protected override void Update()
    {
        Metres.Show(distanceText, GameSpaceRacerManager.LevelXManager.TotalDistance);
        Metres.Show(recordText, GameSpaceRacerManager.RecordDistance);
        lifesText.Set(GameSpaceRacerManager.amountContinue);
    }

    /// <summary>The scale returns to where it began: a jump that is cut short must not stay.</summary>
    void Move(float from, float to, float opacity, Ease ease)
    {
        // Without this an unfinished slide would go on writing the same position and opacity as
        // the new one.
        transition?.Stop();
        distanceText.Object.Scale = recordText.Object.Scale = Vector3.One;
        // The fade starts from the opacity reached so far, so a Hide during a Show doesn't flash;
        // the position does start from its fixed end.
        var before = canvasGroup.Opacity;
        transition = Object.Over(SlideTime, part =>
        {
            Object.Position = new(float.Lerp(from, to, part), 0, 0);
            canvasGroup.Opacity = float.Lerp(before, opacity, part);
        }, ease);
    }

    /// <summary>
    /// Takes the first match in the tree. A missing label throws at the start, with the path,
    /// instead of failing later in Update.
    /// </summary>
    Label Text(string name)
    {
        foreach (var item in Object.Tree())
            if (item.Name == name) return item.Get<Label>();
        throw new InvalidOperationException($"\"{Object.Path}\" has no \"{name}\".");
    }
}
