namespace Vortane.Core.Battle.Server;

/// <summary>Where the server's logic requests objects of one kind; the code that creates them listens here.</summary>
public interface IObjectCommandReceiver<T>
{
    delegate void InstantiateCommand(T template, NetObject target, Vector3 position);

    delegate void SpawnCommand(T config, IPositionProvider payload);

    event InstantiateCommand? InstantiateForUnitReceived;
    event SpawnCommand? SpawnOnNearestSpawnerReceived;
}
