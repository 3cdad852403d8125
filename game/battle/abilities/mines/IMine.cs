namespace Vortane.Core.Battle.Shared;

/// <summary>Explodes when a unit comes near.</summary>
public interface IMine : IBattleObject<IMine>
{
    /// <summary>Raised on every side.</summary>
    event Action? Exploded;

    new IMineState State { get; }
}
