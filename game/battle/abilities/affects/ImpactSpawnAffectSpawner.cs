/*
 * Lets spawners be called through the common interface while working on their own config type. The
 * untyped SpawnAsync checks the config and passes it to the typed one, which derived classes
 * implement.
 */
namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>The base of spawners for one type of config.</summary>
public abstract class ImpactSpawnAffectSpawner<TConfig> : IImpactSpawnAffectSpawner where TConfig : ImpactAffectSpawnConfig
{
    public abstract Task SpawnAsync(
        TConfig config, IImpactTarget impactTarget, IImpactSource impactSource, AffectHandlerAdditionalData additionalData,
        CancellationToken cancellationToken);

    /// <summary>
    /// The variable typed has the static type TConfig, which selects the abstract overload; passing
    /// config would call this method again.
    /// </summary>
    public virtual Task SpawnAsync(
        ImpactAffectSpawnConfig config, IImpactTarget impactTarget, IImpactSource impactSource, AffectHandlerAdditionalData additionalData,
        CancellationToken cancellationToken) => config is TConfig typed
            ? SpawnAsync(typed, impactTarget, impactSource, additionalData, cancellationToken)
            : throw new ArgumentException($"Config type {config.GetType()} is not assignable from {typeof(TConfig)}");
}
