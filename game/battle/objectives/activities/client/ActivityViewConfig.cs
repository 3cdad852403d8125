/*
 * Holds the texts for the panel and the pop-up and, in the generic class, the templates for the
 * panel entry and its goals.
 */
namespace Vortane.Core.Battle.Client.Activity;

/// <inheritdoc/>
public abstract class ActivityViewConfig : ScriptableConfig, IActivityViewConfig
{
    [Authored] private bool _overridePopUp;
    [Authored] private ActivityDescription _inPopUpDescription;

    [field: Authored] public ActivityDescription InPanelDescription { get; init; }

    /// <summary>The same as in the panel, unless it is overridden.</summary>
    public ActivityDescription InPopUpDescription => _overridePopUp ? _inPopUpDescription : InPanelDescription;

    /// <summary>
    /// Replaces the pop-up's own text with a copy of the panel's. The override flag stays as it is,
    /// so the copy is shown only while that flag is set.
    /// </summary>
    public void SyncDescriptions() => _inPopUpDescription = new(InPanelDescription.Title, InPanelDescription.Goals);
}

/// <inheritdoc/>
public abstract class ActivityViewConfig<TPanelItem, TPanelGoal> : ActivityViewConfig, IActivityViewConfig<TPanelItem, TPanelGoal>
    where TPanelItem : SceneComponent, IUIActivityPanelItem
    where TPanelGoal : SceneComponent, IUIActivityGoal
{
    [Authored] private TPanelItem _panelItemTemplate = null!;
    [Authored] private TPanelGoal _panelItemGoalTemplate = null!;

    public TPanelItem PanelItemTemplate => _panelItemTemplate;

    public TPanelGoal PanelItemGoalTemplate => _panelItemGoalTemplate;
}
