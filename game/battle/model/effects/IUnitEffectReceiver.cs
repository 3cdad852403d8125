namespace Vortane.Core.Battle.Shared;

/// <summary>What status effects can be put on. Adding and removing is the server's.</summary>
public interface IUnitEffectReceiver : INetworkIdentifiable
{
    bool CanReceiveUnitEffect(UnitEffectConfig config);
    bool IsFriendly(UnitNetwork sourceUnit);
    bool HasUnitEffect(UnitEffectState effect);
    void ServerAddUnitEffect(UnitEffectState effect);
    void ServerRemoveUnitEffect(UnitEffectState effect);
    bool TryGetUnitEffect(UnitEffectConfig config, [NotNullWhen(true)] out UnitEffectState? state);
}
