/*
 * Draws two buttons that ask for an advertisement by sending a message to an object found by name,
 * and loads the adverts scene when told that the video has finished.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Ads;

namespace Playhouse.Stage.Features;

#pragma warning disable CS8981 // a name in small letters

/// <summary>The least that a scene does to get an advertisement break.</summary>
sealed class example : Component
{
    public void ZelvoraVideoAdFinished(bool seen)
    {
        Log.Info("I'm Back. Video Played? " + seen);
        Scenes.Load(AdvertsScene.Index);
    }

    protected override void DrawGui()
    {
        // No buttons while a break runs, so none can be asked for on top of it.
        if (Scenes.Find<AdPlayer>() is { adStarted: true }) return;
        if (Gui.Button(new(215, 525, 450, 100), "SHOW VIDEO ADS")) Ask("ZelvoraShowVideoAd");
        if (Gui.Button(new(215, 725, 450, 100), "SHOW VIDEO ADS when Time is arrived")) Ask("ZelvoraShowVideoAdTimed");
    }

    /// <summary>
    /// Passes its own object along with the message. Without a receiver in the scene nothing
    /// happens.
    /// </summary>
    void Ask(string message) => Scenes.Find("ZelvoraVideoAds")?.Send(message, Object);
}
