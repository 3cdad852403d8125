namespace Vortane.Core.Battle.Shared.Activity.Activities.MoveToPointActivity;

/// <inheritdoc cref="IReadOnlyMoveToPointTaskState"/>
public sealed class MoveToPointTaskState : ActivityTaskState<MoveToPointTaskState, MoveToPointActivityConfig>, IReadOnlyMoveToPointTaskState;
