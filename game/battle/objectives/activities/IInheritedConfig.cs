namespace Vortane.Core.Battle;

/// <summary>Marks the configs of the kinds of tasks.</summary>
public interface IInheritedConfig;
