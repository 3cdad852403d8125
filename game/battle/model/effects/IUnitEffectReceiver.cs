namespace Vortane.Core.Battle.Shared;

/// <summary>Something that can have status effects. Only the server adds and removes them.</summary>
public interface IUnitEffectReceiver : INetworkIdentifiable
{
    bool CanReceiveUnitEffect(UnitEffectConfig config);
    bool IsFriendly(UnitNetwork sourceUnit);
    bool HasUnitEffect(UnitEffectState effect);
    void ServerAddUnitEffect(UnitEffectState effect);

    /// <summary>Takes one given effect back; the same effect from other sources stays.</summary>
    void ServerRemoveUnitEffect(UnitEffectState effect);

    /// <summary>Removes all effects of a kind, from all sources.</summary>
    void ServerRemoveUnitEffects(UnitEffectTypes effectType);

    bool TryGetUnitEffect(UnitEffectConfig config, [NotNullWhen(true)] out UnitEffectState? state);
}
