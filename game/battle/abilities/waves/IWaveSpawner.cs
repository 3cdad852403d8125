namespace Vortane.Core.Battle.Impact;

/// <summary>Sends rings of damage out from a unit.</summary>
public interface IWaveSpawner;
