namespace Vortane.Core.Battle;

/// <inheritdoc/>
public sealed class SurviveArenaTaskSceneData : ActivityTaskSceneData
{
    [Authored, Fill(From.Own | From.Children)] private WaveGate[] _gates = null!;

    [field: Authored, Fill(From.Own)] public SurviveArenaTaskState TaskState { get; private set; } = null!;

    /// <summary>One for each spawner of the config, in the same order.</summary>
    public IReadOnlyList<WaveGate> Gates => _gates;

    public override IActivityTaskState State => TaskState;
}
