namespace Vortane.Core.Network.Client;

/// <summary>Makes a client's copies of what the server spawns, for as long as it is not disposed.</summary>
public interface ISpawner : IDisposable;
