namespace Playhouse.Game.Frame;

/// <summary>The fields of a form post, in order.</summary>
public sealed class Form : List<KeyValuePair<string, string>>
{
    /// <summary>The run's app query as a form; empty before the start scene has run.</summary>
    /// <param name="ownApps">Logs leave that pair out.</param>
    public static Form OfApp(bool ownApps = true) =>
        [.. AppQuery.Pairs(GlobalVariables.Find()?.global_app_query ?? "").Where(pair => ownApps || pair.Key != "own_apps")];

    public void Add(string field, string value) => Add(new(field, value));

    /// <summary>Every pair of the app query as a field.</summary>
    public void AddQuery(string query) => AddRange(AppQuery.Pairs(query));
}
