namespace Vortane.Core.Network.Server;

/// <summary>
/// The central events of a battle's server: a player who joins gets a unit and leaves it behind when leaving, and a
/// unit that dies ends its actions. It is created before the features' own parts, so their handlers run after the dead
/// unit has ended its actions.
/// </summary>
public sealed class ServerMediator : IDisposable
{
    private readonly IDamageService _damageService;
    private readonly UnitHandleFacade _unitHandleFacade;
    private readonly IReadOnlyObjectCollection<uint, UnitNetwork> _unitCollection;
    private readonly IConnectionInitializationStrategy _connInitStrategy;
    private readonly IConnectionDeinitializationStrategy _connDeinitStrategy;

    public ServerMediator(
        IDamageService damageService,
        UnitHandleFacade unitHandleFacade,
        IReadOnlyObjectCollection<uint, UnitNetwork> unitCollection,
        IConnectionInitializationStrategy connInitStrategy,
        IConnectionDeinitializationStrategy connDeinitStrategy)
    {
        _damageService = damageService;
        _unitHandleFacade = unitHandleFacade;
        _unitCollection = unitCollection;
        _connInitStrategy = connInitStrategy;
        _connDeinitStrategy = connDeinitStrategy;
        _damageService.Died += OnDied;
    }

    public void InitializeConnection(Peer connection, IReadOnlyPlayer player, HeroDto hero) => _connInitStrategy.Execute(connection, player, hero);

    public void DeinitializeConnection(Peer connection) => _connDeinitStrategy.Execute(connection);

    public void Dispose() => _damageService.Died -= OnDied;

    /// <summary>A boss that has only changed its phase is alive again by now.</summary>
    private void OnDied(DiedEventData data)
    {
        if (_unitCollection.TryGet(data.DiedId, out var deadUnit) && deadUnit.Exists() && deadUnit.UnitNetworkState.IsDead)
            _unitHandleFacade.HandleDead(deadUnit);
    }
}
