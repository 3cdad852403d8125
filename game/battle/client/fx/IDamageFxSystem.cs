namespace Vortane.Core.Battle.Client.FX;

/// <summary>Shows that somebody is hurt.</summary>
public interface IDamageFxSystem
{
    /// <param name="targetRadius">How far from the middle of the target its skin is.</param>
    void Play(Transform target, float damage, float targetRadius);
}
