namespace Vortane.Core.Battle.Shared;

/// <summary>Written by the server.</summary>
public interface IMineState : IBattleObjectState<IMine>
{
    event Action? HostUnitIdChanged;
    event Action? ConfigChanged;

    IMine Mine { get; }

    /// <summary>For whom it was planted; 0 for nobody.</summary>
    uint HostUnitId { get; set; }

    MineConfig? Config { get; set; }
}
