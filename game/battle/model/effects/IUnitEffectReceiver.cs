namespace Vortane.Core.Battle.Shared;

/// <summary>What status effects can be put on. Adding and removing is the server's.</summary>
public interface IUnitEffectReceiver : INetworkIdentifiable
{
    bool CanReceiveUnitEffect(UnitEffectConfig config);
    bool IsFriendly(UnitNetwork sourceUnit);
    bool HasUnitEffect(UnitEffectState effect);
    void ServerAddUnitEffect(UnitEffectState effect);

    /// <summary>For whoever gave it: what others gave stays.</summary>
    void ServerRemoveUnitEffect(UnitEffectState effect);

    /// <summary>All of a kind, whoever gave them.</summary>
    void ServerRemoveUnitEffects(UnitEffectTypes effectType);

    bool TryGetUnitEffect(UnitEffectConfig config, [NotNullWhen(true)] out UnitEffectState? state);
}
