namespace Vortane.Core.Features.Mode.Survival.Server;

/// <summary>
/// Reports when all heroes have fallen and when all players have left. In a battle that a player hosts alone, a revive
/// may be offered before the fall counts.
/// </summary>
public sealed class SurvivalModePlayersWatcher : IDisposable
{
    private readonly World _world;
    private readonly PlayerCollectionDecorator _players;
    private readonly Container _container;
    private readonly IDisposable _watch;
    private IUIBattleMediator? _uiMediator;
    private bool _allPlayersDied;
    private bool _allPlayersDisconnected;
    private bool _isWaited;
    private bool _isOffered;

    public SurvivalModePlayersWatcher(World world, PlayerCollectionDecorator players, Container container)
    {
        _world = world;
        _players = players;
        _container = container;
        _watch = players.Watch(OnPlayerAdded, OnPlayerRemoved);
    }

    private bool IsSomebodyLeft => _players.Values.Any(player => !player.IsDestroyedOrDead);

    public async Task AllPlayersDiedAwaiting(CancellationToken cancellationToken)
    {
        _isWaited = true;
        try
        {
            await Wait.Until(() => _allPlayersDied, cancellationToken);
        }
        finally
        {
            _isWaited = false;
        }
    }

    public async Task AllPlayersDisconnectedAwaiting(CancellationToken cancellationToken) =>
        await Wait.Until(() => _allPlayersDisconnected, cancellationToken);

    public void Dispose()
    {
        _watch.Dispose();
        foreach (var player in _players.Values)
            LetGo(player);
    }

    private void OnPlayerAdded(UnitNetwork player)
    {
        // The first players may have left before the battle.
        _allPlayersDisconnected = false;
        player.UnitNetworkState.Died += OnPlayerDied;
        player.UnitNetworkState.Raised += OnPlayerRaised;
        // A friend may join while the player is still deciding.
        if (!player.IsDestroyedOrDead)
            CloseOffer();
    }

    private void OnPlayerRemoved(UnitNetwork player)
    {
        LetGo(player);
        if (_players.Count == 0)
            _allPlayersDisconnected = true;
        // This may have been the last one standing. At the battle's end all are removed, but then nothing waits for
        // them any more.
        else if (_isWaited)
            LookAround();
    }

    private void LetGo(UnitNetwork player)
    {
        player.UnitNetworkState.Died -= OnPlayerDied;
        player.UnitNetworkState.Raised -= OnPlayerRaised;
    }

    private void OnPlayerDied(UnitNetworkState playerState) => LookAround();

    private void LookAround()
    {
        if (IsSomebodyLeft || _isOffered)
            return;
        if (!TryOffer())
            _allPlayersDied = true;
    }

    private bool TryOffer()
    {
        if (!_world.Network.IsHost)
            return false;
        _uiMediator ??= _container.TryResolve<IUIBattleMediator>();
        if (_uiMediator?.TryEnableReviveMode() != true)
            return false;
        _isOffered = true;
        _uiMediator.RevivePanelMediator.SetCloseCallback(OnRevivePanelClosed);
        return true;
    }

    private void OnRevivePanelClosed(RevivePanelResult result)
    {
        if (!_isOffered)
            return;
        _isOffered = false;
        if (result == RevivePanelResult.Activated || IsSomebodyLeft)
            _uiMediator!.EnableGameplayMode();
        else
            _allPlayersDied = true;
    }

    /// <summary>
    /// The last robots may die by themselves while the player is still deciding; the end of the wave revives the team.
    /// </summary>
    private void OnPlayerRaised(UnitNetworkState playerState) => CloseOffer();

    private void CloseOffer()
    {
        if (!_isOffered)
            return;
        _isOffered = false;
        _uiMediator!.EnableGameplayMode();
    }
}
