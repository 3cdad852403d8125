namespace Vortane.Core.Battle.Server;

/// <summary>Requests objects of one kind. They exist when the call returns.</summary>
public sealed class ObjectCommandSender<T>(ObjectCommandReceiver<T> commandReceiver)
{
    public void SendInstantiateForUnit(T template, NetObject target, Vector3 position) =>
        commandReceiver.InvokeInstantiateForUnit(template, target, position);

    public void SendSpawnOnNearestSpawner(T spawnerConfig, IPositionProvider positionProvider) =>
        commandReceiver.InvokeSendSpawnerOnNearestSpawner(spawnerConfig, positionProvider);
}
