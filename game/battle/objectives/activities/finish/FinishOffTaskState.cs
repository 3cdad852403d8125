namespace Vortane.Core.Battle;

/// <inheritdoc cref="IReadOnlyFinishOffTaskState"/>
public sealed class FinishOffTaskState : ActivityTaskState<FinishOffTaskState, FinishOffActivityConfig>, IReadOnlyFinishOffTaskState;
