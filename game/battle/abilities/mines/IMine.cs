namespace Vortane.Core.Battle.Shared;

/// <summary>Explodes when a unit comes near.</summary>
public interface IMine : IBattleObject<IMine>
{
    /// <summary>On every side.</summary>
    event Action? Exploded;

    new IMineState State { get; }
}
