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

    private Routine? _checks;
    private bool _visible;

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
        // It can't be injected: the scene's objects exist before the battle's camera.
        if (World.Cameras.Main?.Get<BattleCamera>() is not { Target: { } target } || !target.Exists())
            return;
        var place = Vector3.Abs(_showArea.PointToLocal(target.Position));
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
