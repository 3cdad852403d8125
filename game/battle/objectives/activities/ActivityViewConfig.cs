namespace Vortane.Core.Battle.Client.Activity;

/// <inheritdoc/>
public abstract class ActivityViewConfig : ScriptableConfig, IActivityViewConfig
{
    [Authored] private bool _overridePopUp;
    [Authored] private ActivityDescription _inPopUpDescription;

    [field: Authored] public ActivityDescription InPanelDescription { get; init; }

    /// <summary>What the panel says, unless it has words of its own.</summary>
    public ActivityDescription InPopUpDescription => _overridePopUp ? _inPopUpDescription : InPanelDescription;

    public void SyncDescriptions() => _inPopUpDescription = new(InPanelDescription.Title, InPanelDescription.Goals);
}
