namespace Vortane.Core.Battle;

public interface IHpAutoRecoveryConfig
{
    /// <summary>The share of all health that comes back each second: 0.05 is 5 %.</summary>
    float PercentPerSecond { get; }

    /// <summary>Seconds for which damage stops it.</summary>
    float DamageCooldown { get; }
}
