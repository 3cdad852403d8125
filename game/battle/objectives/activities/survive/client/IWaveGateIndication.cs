namespace Vortane.Core.Battle.Client.Activity;

/// <summary>Shows where robots will come from, and when.</summary>
public interface IWaveGateIndication : IDisposable
{
    void StartIndication(WaveGate gate, TimeSpan time);

    void StopIndication(WaveGate gate);
}
