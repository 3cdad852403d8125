/*
 * Describes what the UI handler needs to build an entry. Both type parameters are covariant, so a
 * config of concrete components can serve where their interfaces are expected.
 */
namespace Vortane.Core.Battle.Client.Activity;

/// <summary>The texts and pictures of a task.</summary>
public interface IActivityViewConfig
{
    ActivityDescription InPanelDescription { get; }
    ActivityDescription InPopUpDescription { get; }
}

/// <inheritdoc/>
public interface IActivityViewConfig<out TPanelItem, out TPanelGoal> : IActivityViewConfig
    where TPanelItem : IUIActivityPanelItem
    where TPanelGoal : IUIActivityGoal
{
    TPanelItem PanelItemTemplate { get; }
    TPanelGoal PanelItemGoalTemplate { get; }
}
