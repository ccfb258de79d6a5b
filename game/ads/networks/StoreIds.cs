namespace Playhouse.Game.Ads;

/// <summary>Each store's edition may have an id of its own at the advertising network.</summary>
static class StoreIds
{
    /// <summary>The id of the last store that the package identifier names, unless that id is empty.</summary>
    public static string Choose(string package, string usual, string amazon, string samsung, string huawei)
    {
        foreach (var (store, id) in ((string, string)[])[("huawei", huawei), ("samsung", samsung), ("amazon", amazon)])
            if (id != "" && package.Contains(store)) return id;
        return usual;
    }
}
