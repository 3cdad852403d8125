/*
 * Picks the panel item and goal types for the cart's task.
 */
namespace Vortane.Core.Battle.Client.Activity.Activities.CartEscortActivity;

public sealed class CartEscortActivityViewConfig : ActivityViewConfig<UIActivityPanelItem, UIActivityGoal>;
