/*
 * Binds the generic activity view config to the panel item and goal types, adding nothing of its
 * own.
 */
namespace Vortane.Core.Battle.Client.Activity.Activities.MoveToPointActivity;

public sealed class MoveToPointActivityViewConfig : ActivityViewConfig<UIActivityPanelItem, UIActivityGoal>;
