namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>Shows on all clients what a link spawner does. For the server.</summary>
public interface ILinkSpawnerViewInvoker
{
    void StartSpawner(float radius, TimeSpan duration, ILinkRankProvider rankProvider);
    void FinishSpawner();
    void SetLink(NetObject start, NetObject end);
    void RemoveLink(NetObject start, NetObject end);
}
