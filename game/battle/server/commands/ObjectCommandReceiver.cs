/*
 * Turns each Invoke call into an event, run synchronously: the handlers have finished when the
 * call returns, their exceptions reach the caller, and without a subscriber the request is dropped
 * silently.
 */
namespace Vortane.Core.Battle.Server;

/// <inheritdoc/>
public sealed class ObjectCommandReceiver<T> : IObjectCommandReceiver<T>
{
    public event IObjectCommandReceiver<T>.InstantiateCommand? InstantiateForUnitReceived;
    public event IObjectCommandReceiver<T>.SpawnCommand? SpawnOnNearestSpawnerReceived;

    public void InvokeInstantiateForUnit(T template, NetObject target, Vector3 position) =>
        InstantiateForUnitReceived?.Invoke(template, target, position);

    public void InvokeSendSpawnerOnNearestSpawner(T spawnerConfig, IPositionProvider positionProvider) =>
        SpawnOnNearestSpawnerReceived?.Invoke(spawnerConfig, positionProvider);
}
