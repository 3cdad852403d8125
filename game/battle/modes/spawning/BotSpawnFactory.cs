namespace Vortane.Core.Features.EnemySpawn.Server;

/// <summary>Brings robots into the battle and takes away what is left of them.</summary>
public sealed class BotSpawnFactory(IBotSpawnFacade botSpawnFacade, IPositionProvider positionProvider, PlayerCollectionDecorator playerCollectionDecorator) : IDisposable
{
    /// <summary>Seconds for which a fallen robot stays.</summary>
    private const double BodyTime = 2;

    private readonly CancellationTokenSource _cts = new();

    public UnitNetwork Create(SpawnData spawnData)
    {
        var unit = botSpawnFacade.SpawnEnemyBot(spawnData.Spawnable, spawnData.PositionData.Position, positionProvider, spawnData.Level);
        unit.UnitNetworkState.Died += OnUnitDie;
        // There is no player to attack: it stays where it is.
        if (IsAllPlayersDied())
            unit.ServerUnitAi?.SetHomePositionProvider(new DynamicPositionProvider(unit.Transform));
        return unit;
    }

    public bool IsAllPlayersDied() => playerCollectionDecorator.Values.All(player => player.IsDestroyedOrDead);

    /// <summary>Cancels the waits for fallen robots, which are removed with the battle.</summary>
    public void Dispose()
    {
        _cts.Cancel();
        _cts.Dispose();
    }

    private void OnUnitDie(UnitNetworkState state)
    {
        if (!state.IsInLastPhase)
            return;
        state.Died -= OnUnitDie;
        RemoveBody(state, _cts.Token).Forget();
    }

    private async Task RemoveBody(UnitNetworkState state, CancellationToken token)
    {
        if (await Wait.Seconds(BodyTime, token).OrCancelled())
            return;
        if (state.Exists() && state.IsDead && state.Get<UnitNetwork>() is { } unit)
            botSpawnFacade.DestroyBot(unit);
    }
}
