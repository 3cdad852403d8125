namespace Vortane.Core.Battle.Shared;

/// <summary>Tells once when the unit for which something was made is dead or gone.</summary>
public sealed class HostWatch : IDisposable
{
    private readonly Subscriptions _subscriptions = new();
    private readonly UnitNetwork _host;
    private readonly Action _ended;

    public HostWatch(UnitNetwork host, Action ended)
    {
        (_host, _ended) = (host, ended);
        var state = host.UnitNetworkState;
        _subscriptions.Add(host.Destroyed, End);
        _subscriptions.Add<IReadOnlyHealth.Changed>(OnHealthChanged, on => state.HealthChanged += on, off => state.HealthChanged -= off);
        _subscriptions.Add<IReadOnlyHealth.Changed>(OnHealthChanged, on => state.MaxHealthChanged += on, off => state.MaxHealthChanged -= off);
    }

    public void Dispose() => _subscriptions.Dispose();

    private void OnHealthChanged(float difference)
    {
        if (_host.Exists() && _host.UnitNetworkState.IsDead)
            End();
    }

    private void End()
    {
        Dispose();
        _ended();
    }
}
