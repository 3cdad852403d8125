namespace Vortane.Core.Battle;

/// <summary>The parts of an activity in the scene: its state and its tasks.</summary>
public sealed class ActivitySceneData : SceneComponent
{
    [Authored, Fill(From.Own | From.Children)] private ActivityState _state = null!;
    [Authored, Fill(From.Own | From.Children)] private ActivityTaskSceneData[] _tasksData = null!;

    public ActivityState State => _state;

    public IReadOnlyList<ActivityTaskSceneData> TasksData => _tasksData;
}
