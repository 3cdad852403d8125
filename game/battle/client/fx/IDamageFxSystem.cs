namespace Vortane.Core.Battle.Client.FX;

/// <summary>Shows that a unit is hurt.</summary>
public interface IDamageFxSystem
{
    /// <param name="targetRadius">The distance from the target's centre to its surface.</param>
    void Play(Transform target, float damage, float targetRadius);
}
