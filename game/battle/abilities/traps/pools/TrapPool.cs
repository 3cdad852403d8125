namespace Vortane.Core.Network.Shared;

/// <summary>Idle copies of one template of traps.</summary>
public sealed class TrapPool(ITemplateInstanceProvider<Trap> instanceProvider, IPoolConfig config) : AutoReleasingScenePool<Trap>(instanceProvider, config);
