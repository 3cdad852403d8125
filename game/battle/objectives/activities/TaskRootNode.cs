namespace Vortane.Core.Battle;

/// <summary>The tasks of an activity in their order.</summary>
public readonly struct TaskRootNode
{
    [Authored] private readonly TaskNode[]? _nodes;

    public TaskRootNode(IEnumerable<TaskNode> nodes) => _nodes = [.. nodes];

    public IReadOnlyList<TaskNode> Nodes => _nodes ?? [];
}
