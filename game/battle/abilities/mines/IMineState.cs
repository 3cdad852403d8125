namespace Vortane.Core.Battle.Shared;

/// <summary>The synced state of a mine, written by the server.</summary>
public interface IMineState : IBattleObjectState<IMine>
{
    event Action? HostUnitIdChanged;
    event Action? ConfigChanged;

    IMine Mine { get; }

    /// <summary>The network identifier of the unit that planted it; 0 for none.</summary>
    uint HostUnitId { get; set; }

    MineConfig? Config { get; set; }
}
