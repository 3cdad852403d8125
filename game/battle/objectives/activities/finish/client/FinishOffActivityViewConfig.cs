/*
 * Fixes the panel item and goal types for the finish task's view.
 */
namespace Vortane.Core.Battle.Client.Activity;

public sealed class FinishOffActivityViewConfig : ActivityViewConfig<UIActivityPanelItem, UIActivityGoal>;
