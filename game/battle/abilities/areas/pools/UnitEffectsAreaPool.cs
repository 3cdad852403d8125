namespace Vortane.Core.Network.Shared;

/// <summary>Idle copies of one template of effect areas.</summary>
public sealed class UnitEffectsAreaPool(ITemplateInstanceProvider<UnitEffectsArea> instanceProvider, IPoolConfig config) : AutoReleasingScenePool<UnitEffectsArea>(instanceProvider, config);
