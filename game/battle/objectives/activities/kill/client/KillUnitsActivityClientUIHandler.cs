/*
 * Extends the general panel entry with a marker and a pointer for each target unit. Units reach
 * OnUnitAdded through the collection's event and on activation; OnUnitRemoved undoes its work on
 * removal, completion, deactivation and disposal. Both rely on the stored markers and subscribed
 * units, so a repeated call for one unit does no harm. The effect events of those units switch the
 * entry between two descriptions.
 */
namespace Vortane.Core.Battle.Client.Activity;

/// <summary>Marks the units that have to fall, and shows another text while one of them has a certain effect.</summary>
public sealed class KillUnitsActivityClientUIHandler : ClientActivityUIHandler<UIActivityPanelItem, IUIActivityGoal>
{
    /// <summary>
    /// The base class keeps the same state privately under its general interface; the target test
    /// needs the kill task's own type.
    /// </summary>
    private readonly KillUnitsTaskState _taskState;
    private readonly KillUnitsActivityViewConfig _viewConfig;
    private readonly IReadOnlyObjectCollection<uint, UnitNetwork> _unitCollection;
    private readonly UIPointerFacade _pointerFacade;
    private readonly TargetMarkerComponent _targetMarkerTemplate;
    private readonly ILogger _logger = LoggerFactory.CreateLogger(nameof(KillUnitsActivityClientUIHandler));
    private readonly Dictionary<UnitNetwork, TargetMarkerComponent> _markers = [];
    private readonly HashSet<UnitNetwork> _subscribedUnits = [];

    public KillUnitsActivityClientUIHandler(
        KillUnitsTaskSceneData taskSceneData, IUIActivityPanel activityPanel, KillUnitsActivityViewConfig viewConfig,
        IReadOnlyObjectCollection<uint, UnitNetwork> unitCollection, UIPointerFacade pointerFacade)
        : base(taskSceneData.TaskState, activityPanel, viewConfig)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(unitCollection, nameof(unitCollection));
        (_taskState, _targetMarkerTemplate) = (taskSceneData.TaskState, taskSceneData.TargetMarkerTemplate);
        (_viewConfig, _unitCollection, _pointerFacade) = (viewConfig, unitCollection, pointerFacade);
        // Stays attached through activation and deactivation until Dispose(bool) removes it.
        unitCollection.Added += OnUnitAdded;
        unitCollection.Removed += OnUnitRemoved;
        _logger.LogInfo("Subscribed unit collection");
    }

    /// <summary>
    /// Goes over the units already present; the checks in OnUnitAdded skip what the Added event has
    /// set up before.
    /// </summary>
    protected override void OnActivated()
    {
        foreach (var unit in _unitCollection.Values)
            OnUnitAdded(unit);
    }

    /// <summary>
    /// The markers go at once, while the entry stays in the panel for its pause.
    /// </summary>
    protected override void OnCompleted() => ForgetUnits();

    protected override void OnDeactivated() => ForgetUnits();

    protected override void Dispose(bool dispose)
    {
        // Detached before the units are forgotten, so no unit added later is marked again.
        _unitCollection.Added -= OnUnitAdded;
        _unitCollection.Removed -= OnUnitRemoved;
        _logger.LogInfo("Unsubscribed unit collection");
        ForgetUnits();
    }

    private void ForgetUnits()
    {
        // Runs over a copy, because OnUnitRemoved takes each unit out of the set.
        foreach (var unit in _subscribedUnits.ToArray())
            OnUnitRemoved(unit);
    }

    private void OnUnitAdded(UnitNetwork unit)
    {
        // Later phases count too: if only the config of phase two is listed, the unit is already
        // marked in phase one.
        if (!KillUnitsActivityHelper.IsUnitTarget(unit.UnitNetworkState, _taskState))
            return;
        // Add is false for a unit already in the set; attaching twice would change the text twice
        // for one effect.
        if (_subscribedUnits.Add(unit))
        {
            unit.UnitNetworkEffects.OnAdd += OnEffectAdded;
            unit.UnitNetworkEffects.OnRemove += OnEffectRemoved;
            _logger.LogInfo($"Subscribed target unit {unit.NetId}");
        }

        if (!_markers.ContainsKey(unit))
            AttachMarker(unit);
    }

    /// <summary>After a change of its phase it may no longer be a target.</summary>
    private void OnUnitRemoved(UnitNetwork unit)
    {
        // Membership in the set decides, not a new target test, so the handlers come off whatever
        // config the unit has by now.
        if (_subscribedUnits.Remove(unit))
        {
            unit.UnitNetworkEffects.OnAdd -= OnEffectAdded;
            unit.UnitNetworkEffects.OnRemove -= OnEffectRemoved;
            _logger.LogInfo($"Unsubscribed target unit {unit.NetId}");
        }

        if (_markers.Remove(unit, out var marker))
            DetachMarker(unit, marker);
    }

    /// <summary>
    /// The unit must have no marker yet, since Dictionary.Add throws on a key it already holds.
    /// </summary>
    private void AttachMarker(UnitNetwork unit)
    {
        var marker = unit.World.Copy(_targetMarkerTemplate, unit.ViewSpawner.ViewContainer);
        marker.Enable();
        _markers.Add(unit, marker);
        _pointerFacade.CreatePointer(marker);
        _logger.LogInfo($"Attached marker to unit {unit.NetId}");
    }

    private void DetachMarker(UnitNetwork unit, TargetMarkerComponent marker)
    {
        // The pointer is found by the same marker point with which AttachMarker created it.
        _pointerFacade.RemovePointer(marker.MarkerPoint);
        // It is destroyed with its unit; a unit that lives on gets a new one when it is marked again.
        if (marker.Exists())
            marker.SceneObject.Destroy();
        _logger.LogInfo($"Detached marker from unit {unit.NetId}");
    }

    private void OnEffectAdded(UnitEffectState state) => Describe(state, _viewConfig.InPanelDescription, _viewConfig.DescriptionByEffect, "Goal has been changed by adding effect");

    private void OnEffectRemoved(UnitEffectState state) => Describe(state, _viewConfig.DescriptionByEffect, _viewConfig.InPanelDescription, "Goal has been changed by removing effect");

    /// <summary>
    /// The old description must be the one shown so far, since its goals are taken out when the
    /// counts differ.
    /// </summary>
    private void Describe(UnitEffectState state, ActivityDescription old, ActivityDescription now, string message)
    {
        // The null check on the state's config matters when no Effect is authored: without it,
        // null would equal null and the text would change.
        if (!PanelItem.Exists() || state.Config is null || state.Config != _viewConfig.Effect)
            return;
        PanelItem.SetTitle(now.Title);
        // Equal counts are changed in place: two goals replace two through ChangeGoals, but for a
        // change from two to three, the two are removed and three added.
        if (old.Goals.Count == now.Goals.Count)
        {
            PanelItem.ChangeGoals(now.Goals);
        }
        else
        {
            PanelItem.RemoveGoals(old.Goals);
            PanelItem.AddGoals(now.Goals);
        }

        _logger.LogInfo(message);
    }
}
