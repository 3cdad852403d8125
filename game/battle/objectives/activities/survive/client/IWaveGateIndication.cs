namespace Vortane.Core.Battle.Client.Activity;

/// <summary>Says from where robots will come, and when.</summary>
public interface IWaveGateIndication : IDisposable
{
    void StartIndication(WaveGate gate, TimeSpan time);

    void StopIndication(WaveGate gate);
}
