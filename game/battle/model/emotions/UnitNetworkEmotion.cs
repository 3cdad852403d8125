namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// Carries the emotions that a player shows to all other machines. On the player's own machine they appear at once, and
/// some also appear by themselves.
/// </summary>
public sealed class UnitNetworkEmotion : NetComponent, IDisposable
{
    /// <summary>
    /// The limit of emotions a second. All other players get each one at once: thousands would freeze their games.
    /// </summary>
    private const int MostASecond = 10;

    [Authored, Fill(From.Own)] private UnitNetworkInput _input = null!;

    private readonly List<IAutoEmotionActivator> _autoEmotionActivators = [];
    private double _countedSince = double.NegativeInfinity;
    private int _count;

    /// <summary>With the unit's network identifier.</summary>
    public event Action<uint, UnitEmotionConfig>? ApplyEmotion;

    /// <inheritdoc cref="ApplyEmotion"/>
    public event Action<uint>? ClearEmotion;

    /// <summary>On the unit's own client.</summary>
    public void Initialize(UnitNetwork unitNetwork)
    {
        Dispose();
        if (unitNetwork.UnitEmotionRoster?.AutoEmotionRoster is not { } roster)
            return;
        _autoEmotionActivators.AddRange(
        [
            new HoldPointEmotionActivator(unitNetwork, roster.HoldPoint),
            new KnockedDownEmotionActivator(unitNetwork, roster.KnockedDown),
            new NeedHealingEmotionActivator(unitNetwork, roster.NeedHealing),
            new UltimateChargedEmotionActivator(unitNetwork, roster.UltimateCharged),
            new UltimateStartedEmotionActivator(unitNetwork, roster.UltimateStarted),
            new ClearEmotionActivator(unitNetwork),
        ]);
    }

    /// <summary>May be called twice.</summary>
    public void Dispose()
    {
        foreach (var activator in _autoEmotionActivators)
            activator.Dispose();
        _autoEmotionActivators.Clear();
    }

    public void InvokeEmotion(uint netId, UnitEmotionConfig config)
    {
        ApplyEmotion?.Invoke(NetId, config);
        if (World.Network.ServerActive)
            RpcOnEmotion(netId, config);
        else
            CmdOnEmotion(netId, config);
    }

    public void InvokeClearEmotion(uint netId)
    {
        ClearEmotion?.Invoke(NetId);
        if (World.Network.ServerActive)
            RpcOnClearEmotion(netId);
        else
            CmdOnClearEmotion(netId);
    }

    /// <summary>Ignores emotions sent for another unit, and those above the limit of this second.</summary>
    [Command]
    public void CmdOnEmotion(uint netId, UnitEmotionConfig config)
    {
        if (!Relay(netId, config) && netId == NetId && config is not null && MayBeHeard())
            InvokeEmotion(netId, config);
    }

    /// <inheritdoc cref="CmdOnEmotion"/>
    [Command]
    public void CmdOnClearEmotion(uint netId)
    {
        if (!Relay(netId) && netId == NetId && MayBeHeard())
            InvokeClearEmotion(netId);
    }

    [ClientCall(ExceptOwner = true)]
    public void RpcOnEmotion(uint netId, UnitEmotionConfig config)
    {
        if (!Relay(netId, config) && IsClientOnly)
            ApplyEmotion?.Invoke(netId, config);
    }

    [ClientCall(ExceptOwner = true)]
    public void RpcOnClearEmotion(uint netId)
    {
        if (!Relay(netId) && IsClientOnly)
            ClearEmotion?.Invoke(netId);
    }

    protected override void WhenCreated() => _input.OnEmotion += InvokeEmotion;

    protected override void WhenDestroyed()
    {
        _input.OnEmotion -= InvokeEmotion;
        Dispose();
    }

    private bool MayBeHeard()
    {
        var now = World.Clock.RealNow;
        if (now >= _countedSince + 1)
            (_countedSince, _count) = (now, 0);
        return ++_count <= MostASecond;
    }
}
