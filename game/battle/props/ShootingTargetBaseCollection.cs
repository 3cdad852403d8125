/*
 * Fixes the stored type, so that a derived collection chooses only its key.
 */
namespace Vortane.Core.Battle.Shared;

public abstract class ShootingTargetBaseCollection<TKey> : ObjectBaseCollection<TKey, ShootingTargetNetwork> where TKey : notnull;
