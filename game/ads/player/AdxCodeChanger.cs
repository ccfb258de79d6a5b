using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Ads;

/// <summary>After the player on its object: chooses the id of the first AdX slot by the system's language, where ids for languages are set.</summary>
public sealed class AdxCodeChanger : Component
{
    protected override void Wake()
    {
        var settings = Get<AdPlayer>().Settings;
        var code = Run.Device.Language.Name switch
        {
            "English" or "Japanese" => settings.firstWorldCode,
            "German" or "Italian" or "Spanish" or "Danish" or "Hebrew" or "Finnish" or "Korean" or "French" => settings.secondWorldCode,
            _ => settings.thirdWorldCode,
        };
        if (code != "" && !settings.testAdx) settings.adxPublisherId = code;
    }
}
