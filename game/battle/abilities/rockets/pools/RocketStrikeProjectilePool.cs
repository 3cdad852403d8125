namespace Vortane.Core.Network.Shared;

/// <summary>Idle copies of one template of rockets.</summary>
public sealed class RocketStrikeProjectilePool(ITemplateInstanceProvider<RocketStrikeProjectile> instanceProvider, IPoolConfig config) : AutoReleasingScenePool<RocketStrikeProjectile>(instanceProvider, config);
