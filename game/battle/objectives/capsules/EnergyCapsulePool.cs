namespace Vortane.Core.Network.Shared;

/// <summary>Idle capsules.</summary>
public sealed class EnergyCapsulePool(ITemplateInstanceProvider<EnergyCapsule> instanceProvider, IPoolConfig config)
    : AutoReleasingScenePool<EnergyCapsule>(instanceProvider, config);
