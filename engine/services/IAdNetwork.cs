namespace Engine;

/// <summary>Shows advertisements from others. Notices, raised on the loop, tell what becomes of each.</summary>
public interface IAdNetwork
{
    event Action<AdNotice>? Noticed;

    /// <summary>An advertisement was seen, and maybe paid for.</summary>
    event Action<AdImpression>? Seen;

    /// <summary>Looks for mistakes in how the network is built in and logs them.</summary>
    void Validate();

    Task Start(string applicationKey, string playerId, IReadOnlyList<AdKind> kinds);

    bool IsReady(AdKind kind);

    void Load(AdKind kind);

    void Show(AdKind kind, string placement);
}

public enum AdKind
{
    /// <summary>The player chose to watch it for a reward.</summary>
    Rewarded,
    Interstitial,
}

public enum AdStep
{
    Ready,
    Unavailable,
    LoadFailed,
    Opened,
    Clicked,
    Rewarded,
    ShowSucceeded,
    ShowFailed,
    Closed,
}

/// <summary>One step of one advertisement; the ad and the error in the network's own words.</summary>
public sealed record AdNotice(AdKind Kind, AdStep Step, string Ad = "", string Placement = "", string Error = "");

/// <summary>The revenue in US dollars, if the network tells it.</summary>
public sealed record AdImpression(double? Revenue, string Network, string Placement, string Format);
