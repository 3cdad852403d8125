namespace Vortane.Core.Network.Shared;

/// <summary>Idle copies of one template of mines.</summary>
public sealed class MinePool(ITemplateInstanceProvider<Mine> instanceProvider, IPoolConfig config) : AutoReleasingScenePool<Mine>(instanceProvider, config);
