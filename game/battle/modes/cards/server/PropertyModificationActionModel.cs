/*
 * Adds the authored modification to the unit when the effect begins and removes the same one when
 * it ends. Both steps go through Change, which compares the Health property before and after and
 * stretches the health state by the ratio. If the unit no longer exists, neither step does
 * anything.
 */
namespace Vortane.Core.Features.Cards.Server;

/// <inheritdoc cref="PropertyModificationCardEffectAction"/>
public sealed class PropertyModificationActionModel(UnitNetwork unitNetwork, PropertyModificationCardEffectAction data, TimeSpan startTime)
    : CardEffectActionModel<PropertyModificationCardEffectAction>(unitNetwork, data, startTime)
{
    protected override void OnApplied()
    {
        if (!UnitNetwork.Exists())
            return;
        Logger.Info($"Modified \"{Data.Modification.Property}\"", LogTag);
        Change(modifications => modifications.AddModification(Data.Modification));
    }

    protected override void OnDisposed()
    {
        if (!UnitNetwork.Exists())
            return;
        Logger.Info($"Unmodified \"{Data.Modification.Property}\"", LogTag);
        Change(modifications => modifications.RemoveModification(Data.Modification));
    }

    /// <summary>A unit's health is calculated when it is spawned, so it has to be updated here.</summary>
    private void Change(Action<UnitNetworkPropertyModifications> change)
    {
        var state = UnitNetwork.UnitNetworkState;
        // Has to be read before the change. A missing provider counts as 0, and then the health
        // state is left alone, which also avoids dividing by zero.
        var former = state.PropertiesProvider?.Health ?? 0;
        change(UnitNetwork.PropertyModifications);
        // If Health goes from 100 to 200, the health state is stretched by 2. A modification that
        // doesn't touch Health gives a factor of 1.
        if (former > 0)
            state.HealthState.Stretch(state.PropertiesProvider!.Health / former);
    }
}
