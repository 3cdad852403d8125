namespace Vortane.Core.Battle;

/// <summary>What a task has in the scene. Each kind has a class of its own.</summary>
public abstract class ActivityTaskSceneData : SceneComponent
{
    [Authored] private Transform[] _staticTargets = [];

    /// <summary>Where the way to the task leads.</summary>
    public IReadOnlyList<Transform> StaticTargets => _staticTargets;

    public abstract IActivityTaskState State { get; }
}
