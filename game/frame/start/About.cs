/*
 * Joins the version fields into query pairs once, in Wake, so later changes to the fields do not
 * reach alltogether.
 */
using System.Globalization;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>On the object "About": the versions that the servers are told.</summary>
public sealed class About : Component
{
    const float Newest = 145.4f;

    public float verZelvora = Newest;
    public string verAdmobAndroidIOS = "";
    public string verZelvoraVideoAd = "1.2.1";
    public string verWindowsAds = "2016.01.05";
    public string verGooglePlayServices = "18.2.0";

    /// <summary>The pairs that end the app query.</summary>
    public string alltogether = "";

    /// <summary>
    /// The invariant culture keeps 145.4 from becoming "145,4" on some systems.
    /// </summary>
    protected override void Wake() => alltogether =
        $"vazv={verZelvora.ToString(CultureInfo.InvariantCulture)}&vaam={clean(verAdmobAndroidIOS)}&vazvva={clean(verZelvoraVideoAd)}" +
        $"&vawa={clean(verWindowsAds)}&vagps={clean(verGooglePlayServices)}";

    /// <summary>
    /// Newest is the floor: a verZelvora of 140 still gives 145.4.
    /// </summary>
    public float patchVersion() => Math.Max(verZelvora, Newest);

    /// <summary>
    /// Drops the separators: "2016.01.05" becomes "20160105".
    /// </summary>
    public static string clean(string value) => string.Concat(value.Split('.', '/', '-', ' ', '_'));
}
