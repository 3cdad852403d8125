namespace Vortane.Core.Features.Pointing;

/// <summary>Pointers of one kind.</summary>
public sealed class UIPointerPool(ITemplateInstanceProvider<UIPointerBase> instanceProvider, IPoolConfig config) : ScenePool<UIPointerBase>(instanceProvider, config);
