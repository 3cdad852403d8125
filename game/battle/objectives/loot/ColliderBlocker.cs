namespace Vortane.Core;

/// <summary>Prevents a pickup from being collected in its first moment.</summary>
public sealed class ColliderBlocker : SceneComponent
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] private Collider _collider = null!;
    [Authored] private bool _autoBlockOnEnable;

    /// <summary>Seconds.</summary>
    [Authored] private float _blockTime;

    private CancellationTokenSource? _wait;

    /// <summary>Ends when the collider is enabled again.</summary>
    public async Task Block()
    {
        _wait?.Cancel();
        _wait = new();
        _collider.SwitchedOn = false;
        await Wait.Seconds(_blockTime, _wait.Token);
        _collider.SwitchedOn = true;
    }

    protected override void WhenEnabled()
    {
        if (_autoBlockOnEnable)
            Block().Forget();
    }

    protected override void WhenDisabled() => _wait?.Cancel();
}
