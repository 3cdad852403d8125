namespace Vortane.Core.Network.Client;

/// <summary>Measures how much longer the streak lasts, from the last kill that this client knows of.</summary>
public sealed class KillStreakClientHandler : IDisposable
{
    private readonly IReadOnlyKillStreakState _streakState;

    public KillStreakClientHandler(IReadOnlyKillStreakState streakState, KillStreakConfig config)
    {
        _streakState = streakState;
        Timer = new(config.StreakCooldown, ignoreTimeScale: false);
        _streakState.StreakCountChanged += OnStreakCountChanged;
    }

    public PercentTimer Timer { get; }

    public void Dispose()
    {
        _streakState.StreakCountChanged -= OnStreakCountChanged;
        Timer.Dispose();
    }

    private void OnStreakCountChanged(KillStreakData kill)
    {
        Timer.Stop();
        Timer.Start();
    }
}
