/*
 * Fixes the config type of the read-only state, adding no members.
 */
namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

public interface IReadOnlyCartEscortTaskState : IReadOnlyActivityTaskState<CartEscortActivityConfig>;
