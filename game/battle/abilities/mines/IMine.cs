namespace Vortane.Core.Battle.Shared;

/// <summary>Waits until somebody comes near.</summary>
public interface IMine : IBattleObject<IMine>
{
    /// <summary>On every side.</summary>
    event Action? Exploded;

    new IMineState State { get; }
}
