namespace Vortane.Infrastructure.Services.Ads.Posters;

/// <summary>
/// The game's own posters in place of advertisements. One is always ready; closing it too soon gives no reward. It runs
/// by the real clock, for the battle behind it may stand still.
/// </summary>
/// <param name="panel">Without one a poster counts as watched without being shown.</param>
public sealed class PosterNetwork(World world, IReadOnlyList<Poster> posters, PosterPanel? panel = null) : IAdNetwork
{
    /// <summary>How long one has to be watched, in seconds.</summary>
    public const double Seconds = 3;

    private int _next = world.Sparks.Range(0, Math.Max(posters.Count, 1));
    private bool _isShowing;

    public event Action<AdNotice>? Noticed;
    public event Action<AdImpression>? Seen;

    /// <summary>On a dedicated server there is no player to see them.</summary>
    public bool IsReady(AdKind kind) => !world.Network.ServerActive || world.Network.IsHost;

    public void Validate()
    {
    }

    public Task Start(string applicationKey, string playerId, IReadOnlyList<AdKind> kinds) => Task.CompletedTask;

    public void Load(AdKind kind)
    {
    }

    public void Show(AdKind kind, string placement) => ShowAsync(kind, placement).Forget();

    private async Task ShowAsync(AdKind kind, string placement)
    {
        // The caller is still inside its own request.
        await Wait.NextFrame();
        if (_isShowing)
        {
            Notify(AdStep.ShowFailed, "Another poster is hanging there.");
            return;
        }

        _isShowing = true;
        var shown = Open();
        try
        {
            Notify(AdStep.Opened);
            await Wait.NextFrame();
            Seen?.Invoke(new AdImpression(null, "Vortane", placement, kind.ToString()));
            if (await IsSeenToItsEnd(shown))
                Notify(kind == AdKind.Rewarded ? AdStep.Rewarded : AdStep.ShowSucceeded);
            await Wait.NextFrame();
        }
        finally
        {
            shown?.SceneObject.Destroy();
            _isShowing = false;
            Notify(AdStep.Closed);
        }

        void Notify(AdStep step, string error = "") => Noticed?.Invoke(new AdNotice(kind, step, "Poster", placement, error));
    }

    private PosterPanel? Open()
    {
        if (panel is null || posters.Count == 0)
            return null;
        var shown = world.Container.Copy(panel);
        world.Scenes.KeepThroughLoads(shown.SceneObject);
        shown.Show(posters[_next++ % posters.Count]);
        return shown;
    }

    private async Task<bool> IsSeenToItsEnd(PosterPanel? shown)
    {
        for (var end = world.Clock.RealNow + Seconds; world.Clock.RealNow < end;)
        {
            shown?.SetTime(end - world.Clock.RealNow);
            await Wait.NextFrame();
            if (shown is { IsClosed: true })
                return false;
        }

        return true;
    }
}
