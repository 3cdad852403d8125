namespace Vortane.Core.Network.Shared;

/// <summary>Idle copies of one template of rocket strikes.</summary>
public sealed class RocketStrikePool(ITemplateInstanceProvider<RocketStrike> instanceProvider, IPoolConfig config) : AutoReleasingScenePool<RocketStrike>(instanceProvider, config);
