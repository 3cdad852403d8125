/*
 * Names the read-only state of a move-to-point task, adding no members.
 */
namespace Vortane.Core.Battle.Shared.Activity.Activities.MoveToPointActivity;

public interface IReadOnlyMoveToPointTaskState : IReadOnlyActivityTaskState<MoveToPointActivityConfig>;
