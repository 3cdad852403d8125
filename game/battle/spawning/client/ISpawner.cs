namespace Vortane.Core.Network.Client;

/// <summary>Makes a client's copies of the server's objects, until it is disposed.</summary>
public interface ISpawner : IDisposable;
