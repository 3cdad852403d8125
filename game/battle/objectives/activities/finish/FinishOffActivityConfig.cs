namespace Vortane.Core.Battle;

/// <summary>A task that is complete as soon as it begins.</summary>
public sealed class FinishOffActivityConfig : ActivityTaskConfig, IInheritedConfig;
