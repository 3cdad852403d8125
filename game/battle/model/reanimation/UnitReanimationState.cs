namespace Vortane.Core.Battle.Shared.Unit.Network.States;

/// <summary>Whether a downed hero gets up without help.</summary>
public sealed class UnitReanimationState : NetComponent
{
    private readonly SyncVar<bool> _isSelfReanimation;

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

    private void OnSelfReanimationChanged(bool old, bool now)
    {
        if (IsClientOnly)
            SelfReanimationChanged?.Invoke();
    }
}
