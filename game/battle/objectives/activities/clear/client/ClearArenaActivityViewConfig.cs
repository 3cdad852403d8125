/*
 * Fixes the panel item and goal types for the clear task's view.
 */
namespace Vortane.Core.Battle.Client.Activity;

public sealed class ClearArenaActivityViewConfig : ActivityViewConfig<UIActivityPanelItem, UIActivityGoal>;
