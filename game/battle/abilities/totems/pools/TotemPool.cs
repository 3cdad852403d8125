namespace Vortane.Core.Network.Shared;

/// <summary>Idle copies of one template of totems.</summary>
public sealed class TotemPool(ITemplateInstanceProvider<Totem> instanceProvider, IPoolConfig config) : AutoReleasingScenePool<Totem>(instanceProvider, config);
