namespace Vortane.Core.Network.Shared;

/// <summary>Idle copies of one template of chain lightnings.</summary>
public sealed class ChainLightningPool(ITemplateInstanceProvider<ChainLightning> instanceProvider, IPoolConfig config) : AutoReleasingScenePool<ChainLightning>(instanceProvider, config);
