namespace Vortane.Core.Battle.Shared;

/// <summary>The synced state of a totem, written by the server.</summary>
public interface ITotemState : IBattleObjectState<ITotem>, IDamageReceiverState
{
    event Action? Died;
    event Action? ConfigChanged;
    event Action? HostUnitIdChanged;

    ITotem Totem { get; }

    TotemConfig? Config { get; set; }

    /// <summary>The network identifier of the unit that it belongs to.</summary>
    uint HostUnitId { get; set; }
}
