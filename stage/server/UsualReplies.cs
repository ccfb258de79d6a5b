/*
 * Finds the reply to a request by the last part of its path. Text is tried first and gives script
 * replies and plain pages; when it has none, Picture looks for an image file by its folder. If
 * both give null, the caller learns that there is no such page. Nothing is kept between requests,
 * and apps are drawn at random, so two equal requests may get different replies.
 */
using System.Text;

namespace Playhouse.Stage.Server;

/// <summary>What the stand-in server answers. The scripts of all editions differ only in their folders and endings.</summary>
static class UsualReplies
{
    const int Pause = 180; // seconds between two advertisements
    const int IconChange = 300; // seconds
    const string Order = "zelvorainterstitial,admobinterstitial,adxinterstitial,admobincentive";
    const string Store = "market://details/?id=";

    /// <summary>Null: there is no such page.</summary>
    public static byte[]? To(Request request, string host) => Text(request, host) is { } text ? Encoding.UTF8.GetBytes(text) : Picture(request);

    static string? Text(Request request, string host)
    {
        // Drawn once per request, so that the id and both pictures of an interstitial reply belong
        // to the same app.
        var app = SampleApps.Any;
        return request.Name switch
        {
            "pread.pl" or "pread_plinx.pl" or "postad.pl" => $"{host}/start/{app}{(request["r_adtype"] == "l" ? "_landscape" : "")}.jpg\n",
            "interstitial_plinx.pl" or "interstitial.pl" => $"{app}§p§{host}/breaks/{app}.jpg§l§{host}/breaks/{app}_landscape.jpg",
            "videoad_plinx_android.pl" or "videoad_plinx_iphone.pl" or "videoad_plinx_wp.pl" => Order,
            "adnw_plinx.pl" => Pause.ToString(),
            "houseads.pl" => $"{host}/banners/{app}.png",
            "appspot_list.pl" => $"{IconChange},{string.Join(',', SampleApps.Ids)}",
            "shopspot_list.pl" => $"{IconChange},{string.Join(',', Enumerable.Reverse(SampleApps.Ids))}",
            "redirect.pl" or "interstitial_redirect_plinx.pl" or "interstitial_redirect.pl" => Store + request.Query.Replace(".png", ""),
            "more_apps.pl" => Store + app,
            "age_gate.pl" or "rating.pl" or "a.pl" => "ok",
            "details" => $"The store's page for {request.Query}",
            _ => request.Path.StartsWith("/pages/", StringComparison.Ordinal) ? $"The publisher's page \"{request.Name}\"" : null,
        };
    }

    static byte[]? Picture(Request request)
    {
        // The folder is the last part but one: "/banners/x.png" splits into "", "banners" and
        // "x.png". A path starts with a slash, so there are at least two parts, and a file at the
        // root gives "" and thus no picture.
        var kind = request.Path.Split('/')[^2] switch
        {
            "appspot" or "shopspot" => "icons",
            ("banners" or "start" or "breaks") and var folder => folder,
            _ => null,
        };
        if (kind == null || request.Name.Contains('\\')) return null;
        // "com.example.foxrocket12.png" becomes "com.example.foxrocket.png", so numbered ids share
        // one picture.
        var file = SampleApps.File(kind, string.Concat(request.Name.Where(static sign => !char.IsDigit(sign)))); // numbers make any amount of apps
        return File.Exists(file) ? File.ReadAllBytes(file) : null;
    }
}
