namespace Vortane.Core.Battle.Shared.Unit.Network.States;

/// <summary>Whether a downed hero gets up without help.</summary>
public sealed class UnitReanimationState : NetComponent
{
    private readonly SyncVar<bool> _isSelfReanimation;

    [Authored, Fill(From.Own | From.Children, inactive: true)] private ReanimationMechanicComponent _mechanic = null!;

    private float _missedProgress;

    public UnitReanimationState() => _isSelfReanimation = new(OnSelfReanimationChanged);

    /// <summary>On the server at every write, on clients at every change.</summary>
    public event Action? SelfReanimationChanged;

    /// <summary>Written by the server.</summary>
    public bool IsSelfReanimation
    {
        get => _isSelfReanimation.Value;
        set
        {
            if (!CheckServer())
                return;
            _isSelfReanimation.Value = value;
            SelfReanimationChanged?.Invoke();
        }
    }

    /// <summary>
    /// On a client that joined while the hero was getting up: the progress until then, and only once. Each side counts it
    /// itself, which begins when the unit is shown.
    /// </summary>
    public float TakeMissedProgress()
    {
        var missed = _missedProgress;
        _missedProgress = 0;
        return missed;
    }

    [ClientCall]
    public void RpcSetMissedProgress(float progress)
    {
        if (!Relay(progress) && IsClientOnly)
            _missedProgress = progress;
    }

    protected override void WhenClientJoins()
    {
        if (_mechanic.IsEnabled)
            RpcSetMissedProgress(_mechanic.Progress.Ratio);
    }

    /// <summary>A pooled unit must not keep it for its next use.</summary>
    protected override void WhenClientStops() => _missedProgress = 0;

    private void OnSelfReanimationChanged(bool old, bool now)
    {
        if (IsClientOnly)
            SelfReanimationChanged?.Invoke();
    }
}
