namespace Vortane.Core.Battle;

/// <summary>The parts of a task in the scene. Each kind of task has a class of its own.</summary>
public abstract class ActivityTaskSceneData : SceneComponent
{
    [Authored] private Transform[] _staticTargets = [];

    /// <summary>The destinations of the way to the task.</summary>
    public IReadOnlyList<Transform> StaticTargets => _staticTargets;

    public abstract IActivityTaskState State { get; }
}
