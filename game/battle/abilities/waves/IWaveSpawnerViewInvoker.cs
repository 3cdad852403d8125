namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>Shows on all clients what a wave spawner does. For the server.</summary>
public interface IWaveSpawnerViewInvoker
{
    void StartSpawner(float radius, TimeSpan duration);
    void FinishSpawner();
    void StartWave(int index, float radius, TimeSpan duration);
    void FinishWave(int index);
}
