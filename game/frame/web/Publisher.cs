using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>Who this edition says it is and where its links lead, from "content/settings/publisher.json". An empty link has no button.</summary>
public sealed record Publisher
{
    static readonly PerRun<Publisher> current = new(static () => SettingsFile.Read<Publisher>("publisher"));

    public static Publisher Current
    {
        get => current.Value;
        set => current.Value = value;
    }

    public string AppName { get; init; } = "";

    /// <summary>The package identifier, by which the store knows the game.</summary>
    public string AppId { get; init; } = "";

    /// <summary>The company that the pages for parents name; empty: the maker, or the partner for its own identifiers.</summary>
    public string Company { get; init; } = "";

    public string AppVersion { get; init; } = "";
    public string BundleVersion { get; init; } = "";
    public int VersionCode { get; init; }

    /// <summary>No advertisement at start and quit, and every request to an advertising network says so.</summary>
    public bool FamilyApp { get; init; }

    /// <summary>The first start asks for the year of birth.</summary>
    public bool AgeGate { get; init; } = true;

    /// <summary>Every player counts as four years old and is not asked.</summary>
    public bool ChildDirected { get; init; }

    /// <summary>Every player counts as grown up: only the consent is asked for.</summary>
    public bool SkipAgeQuestion { get; init; }

    public string PrivacyPage { get; init; } = "";
    public string PartnerPrivacyPage { get; init; } = "";
    public string FacebookPage { get; init; } = "";
    public string FacebookApp { get; init; } = "";
    public string TwitterPage { get; init; } = "";
    public string YouTubePage { get; init; } = "";

    /// <summary>The store's search as a web page, to which the words are appended; and the words that find the maker's other games.</summary>
    public string SearchPage { get; init; } = "";

    public string SearchWords { get; init; } = "";

    public bool HasSearch => SearchPage != "" && SearchWords != "";

    public void OpenSearch()
    {
        if (HasSearch) Run.Current.Device.OpenLink(SearchPage + Uri.EscapeDataString(SearchWords));
    }

    /// <summary>Where the link among a mini-game's options leads.</summary>
    public string GamesPage { get; init; } = "";

    /// <summary>The package identifier of another game of the publisher, for the test banner and the store button.</summary>
    public string OtherAppId { get; init; } = "";
}
