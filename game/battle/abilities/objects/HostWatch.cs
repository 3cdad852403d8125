namespace Vortane.Core.Battle.Shared;

/// <summary>Raises an event once when the unit that something belongs to is dead or gone.</summary>
public sealed class HostWatch : IDisposable
{
    private readonly Subscriptions _subscriptions = new();
    private readonly UnitNetwork _host;
    private readonly Action _ended;

    public HostWatch(UnitNetwork host, Action ended)
    {
        (_host, _ended) = (host, ended);
        _subscriptions.Add(host.Destroyed, End);
        _subscriptions.AddHealth(host.UnitNetworkState, OnHealthChanged);
    }

    public void Dispose() => _subscriptions.Dispose();

    private void OnHealthChanged()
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
