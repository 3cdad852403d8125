/*
 * Names the read-only state of a finish task, adding no members.
 */
namespace Vortane.Core.Battle;

public interface IReadOnlyFinishOffTaskState : IReadOnlyActivityTaskState<FinishOffActivityConfig>;
