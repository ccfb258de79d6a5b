using System.Net;

namespace Playhouse.Engine.Web;

/// <summary>Addresses of this computer and of what stands around it: a router, a printer, a camera. Nobody from outside has any business there.</summary>
public static class LocalNetwork
{
    static readonly IPNetwork[] networks =
    [
        .. ((string[])["0.0.0.0/8", "10.0.0.0/8", "100.64.0.0/10", "127.0.0.0/8", "169.254.0.0/16", "172.16.0.0/12", "192.168.0.0/16", "224.0.0.0/3",
            "::/127", "fc00::/7", "fe80::/10", "ff00::/8"]).Select(IPNetwork.Parse),
    ];

    static readonly string[] endings = [".localhost", ".local", ".lan", ".home", ".internal", ".home.arpa"];

    public static bool Holds(Uri address)
    {
        var host = address.IdnHost.TrimEnd('.');
        if (!System.Text.Ascii.IsValid(address.Host)) return true; // browsers read other letters and digits as plain ones
        if (!IPAddress.TryParse(host, out var number))
            return !host.Contains('.') || Array.Exists(endings, ending => host.EndsWith(ending, StringComparison.OrdinalIgnoreCase));
        if (number.IsIPv4MappedToIPv6) number = number.MapToIPv4();
        return Array.Exists(networks, network => network.Contains(number));
    }
}
