namespace Engine;

/// <summary>There are no advertisements: none is ever ready.</summary>
public sealed class NoAds : IAdNetwork
{
    public event Action<AdNotice>? Noticed;

    public event Action<AdImpression>? Seen
    {
        add { }
        remove { }
    }

    public void Validate()
    {
    }

    public Task Start(string applicationKey, string playerId, IReadOnlyList<AdKind> kinds) => Task.CompletedTask;

    public bool IsReady(AdKind kind) => false;

    public void Load(AdKind kind) => Noticed?.Invoke(new AdNotice(kind, AdStep.Unavailable));

    // Callers that show one without asking whether it is ready wait for its end, which must come.
    public void Show(AdKind kind, string placement) =>
        Noticed?.Invoke(new AdNotice(kind, AdStep.ShowFailed, Placement: placement, Error: "There are no advertisements."));
}
