namespace Vortane.Core.Battle.Shared.Unit.Network.States;

/// <summary>How a downed hero gets up, told by the server.</summary>
public sealed class UnitReanimationState : NetComponent
{
    private readonly SyncVar<bool> _isSelfReanimation;
    private readonly SyncVar<float> _progress;

    public UnitReanimationState()
    {
        _isSelfReanimation = new(OnSelfReanimationChanged);
        _progress = new((_, _) => ProgressReceived?.Invoke(), flows: true);
    }

    /// <summary>On the server at every write, on clients at every change.</summary>
    public event Action? SelfReanimationChanged;

    /// <summary>On clients.</summary>
    public event Action? ProgressReceived;

    /// <summary>Whether the hero gets up without help. Written by the server.</summary>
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

    /// <summary>Written by the server; 0 while the hero is not down.</summary>
    public float Progress
    {
        get => _progress.Value;
        set => _progress.Value = value;
    }

    private void OnSelfReanimationChanged(bool old, bool now)
    {
        if (IsClientOnly)
            SelfReanimationChanged?.Invoke();
    }
}
