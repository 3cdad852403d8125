namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Carries what a player shows from his machine to all others.</summary>
public sealed class UnitNetworkEmotion : NetComponent, IDisposable
{
    /// <summary>With the unit's network identifier.</summary>
    public event Action<uint, UnitEmotionConfig>? ApplyEmotion;

    /// <inheritdoc cref="ApplyEmotion"/>
    public event Action<uint>? ClearEmotion;

    /// <summary>On the unit's own client: from now on some emotions show by themselves.</summary>
    public void Initialize(UnitNetwork unitNetwork)
    {
    }

    public void Dispose()
    {
    }

    public void InvokeEmotion(uint netId, UnitEmotionConfig config) => ApplyEmotion?.Invoke(netId, config);

    public void InvokeClearEmotion(uint netId) => ClearEmotion?.Invoke(netId);
}
