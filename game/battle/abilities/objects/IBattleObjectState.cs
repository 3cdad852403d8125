namespace Vortane.Core.Battle.Shared;

/// <summary>What the server sends about an object.</summary>
public interface IBattleObjectState<out TObject>
{
    /// <summary>The object is in the battle on this side, with all data from the server.</summary>
    event Action<TObject>? Initialized;

    bool IsInitialized { get; }
}
