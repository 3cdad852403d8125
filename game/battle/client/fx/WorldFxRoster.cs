namespace Vortane.Core.Battle.Client.FX;

/// <inheritdoc cref="IWorldFxRoster"/>
public sealed record WorldFxRoster(
    IDamageFxSystem Damage, IRespawnFxSystem Respawn, IWallImpactFxSystem WallImpact, IShieldImpactFxSystem ShieldImpact, IHealFxSystem Heal)
    : IWorldFxRoster;
