namespace Playhouse.Game.Frame;

/// <summary>The fields of a form post, in order.</summary>
public sealed class Form : List<KeyValuePair<string, string>>
{
    public void Add(string field, string value) => Add(new(field, value));

    /// <summary>Every pair of the app query as a field.</summary>
    public void AddQuery(string query) => AddRange(AppQuery.Pairs(query));
}
