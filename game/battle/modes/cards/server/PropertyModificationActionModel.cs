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
        UnitNetwork.PropertyModifications.AddModification(Data.Modification);
    }

    protected override void OnDisposed()
    {
        if (!UnitNetwork.Exists())
            return;
        Logger.Info($"Unmodified \"{Data.Modification.Property}\"", LogTag);
        UnitNetwork.PropertyModifications.RemoveModification(Data.Modification);
    }
}
