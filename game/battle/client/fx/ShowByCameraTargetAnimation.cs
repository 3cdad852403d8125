namespace Vortane.Core.Battle.Client.FX.ArenaGateAnimation;

/// <summary>Opens a gate of the arena while the unit that the camera follows is near, and closes it again.</summary>
public sealed class ShowByCameraTargetAnimation : SceneComponent
{
    /// <summary>Seconds between two checks; the first comes at a random time, so that gates don't all check at once.</summary>
    private const float CheckInterval = 1;

    [Authored] private Animator _animator = null!;
    [Authored] private string _showTrigger = "";
    [Authored] private string _hideTrigger = "";

    /// <summary>A box of size 1 in its local space.</summary>
    [Authored] private Transform _showArea = null!;

    private BattleCamera? _battleCamera;
    private Routine? _checks;
    private bool _visible;

    /// <param name="battleCamera">Null on a dedicated server.</param>
    [Inject]
    public void ComponentConstructor(BattleCamera? battleCamera) => _battleCamera = battleCamera;

    protected override void WhenEnabled() => _checks = this.Run(CheckRepeatedly);

    protected override void WhenDisabled()
    {
        _checks?.Stop();
        SetVisible(false);
    }

    private async Task CheckRepeatedly(CancellationToken token)
    {
        await Wait.Seconds(World.Sparks.Range(0, CheckInterval), token);
        while (true)
        {
            Check();
            await Wait.Seconds(CheckInterval, token);
        }
    }

    private void Check()
    {
        if (!_battleCamera.Exists() || !_battleCamera.Target.Exists())
            return;
        var place = Vector3.Abs(_showArea.PointToLocal(_battleCamera.Target.Position));
        SetVisible(place is { X: < 0.5f, Y: < 0.5f, Z: < 0.5f });
    }

    private void SetVisible(bool visible)
    {
        if (visible == _visible)
            return;
        _visible = visible;
        _animator.Trigger(visible ? _showTrigger : _hideTrigger);
    }
}
