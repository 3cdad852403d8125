namespace Vortane.Core.Battle.Shared;

/// <summary>What the server tells of an object.</summary>
public interface IBattleObjectState<out TObject>
{
    /// <summary>The object is in the battle on this side, with all that the server says of it.</summary>
    event Action<TObject>? Initialized;

    bool IsInitialized { get; }
}
