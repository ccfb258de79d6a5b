using System.Collections.Specialized;

namespace Playhouse.Stage.Server;

/// <summary>What the stand-in server was asked.</summary>
public sealed record Request(string Path, string Query, NameValueCollection Form)
{
    /// <summary>The last part of the path.</summary>
    public string Name => Path[(Path.LastIndexOf('/') + 1)..];

    /// <summary>A field of the form, or null; one that was sent twice reads "a,b".</summary>
    public string? this[string field] => Form[field];

    public override string ToString() => $"{Path}?{Query} {string.Join(' ', Form.AllKeys.Select(key => $"{key}={Form[key]}"))}";
}
