/*
 * Renames the scene object whenever the unit's config changes, from its start until it is
 * destroyed.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Names a unit's scene object after the unit, for developers.</summary>
public sealed class UnitObjectNameUpdater : SceneComponent
{
    [Authored, Fill(From.Own)] private UnitNetwork _unitNetwork = null!;

    protected override void WhenStarted()
    {
        _unitNetwork.UnitNetworkState.UnitConfigChanged += OnUnitConfigChanged;
        // Names it at once if a config is already set; the event reports only later changes.
        OnUnitConfigChanged(null, _unitNetwork.UnitNetworkState.UnitConfig);
    }

    protected override void WhenDestroyed() => _unitNetwork.UnitNetworkState.UnitConfigChanged -= OnUnitConfigChanged;

    private void OnUnitConfigChanged(UnitConfig? old, UnitConfig? now)
    {
        // Without a config the last name stays.
        if (now.Exists())
            SceneObject.Name = $"UnitNetwork({now.Name})";
    }
}
