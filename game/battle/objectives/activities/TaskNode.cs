namespace Vortane.Core.Battle;

/// <summary>A place in the order of an activity's tasks.</summary>
public readonly record struct TaskNode([field: Authored] ActivityTaskConfig Config);
