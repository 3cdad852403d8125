/*
 * Animates only the visual transform, so the loot itself stays where it was placed. Once the
 * loot's state is initialised, the visual is hidden for a frame and then moves in an arc from the
 * host's position to its own place. Without a client or a host it is simply shown at full size.
 * Disabling ends the subscription, the wait and the height sequence.
 */
namespace Vortane.Core;

/// <summary>Makes loot jump out of the unit that dropped it, growing on the way.</summary>
public sealed class LootSpawnEffect : SceneComponent
{
    [Authored, Fill(From.Own | From.Parents, inactive: true)] private Loot _loot = null!;
    [Authored] private Transform _visualTransform = null!;
    [Authored] private float _duration = 0.5f;
    [Authored] private float _startHeight = 1;
    [Authored] private float _minHeight = 1.5f;
    [Authored] private float _maxHeight = 2.5f;
    [Authored] private Ease _fallCurve = Ease.Linear;

    private CancellationTokenSource? _delay;
    private Tween? _height;

    protected override void WhenEnabled()
    {
        // If the state is already initialised, waiting for the event could leave the effect
        // unplayed.
        if (_loot.State.IsInitialized)
            PlayNextFrame();
        else
            _loot.State.Initialized += PlayNextFrame;
    }

    protected override void WhenDisabled()
    {
        _loot.State.Initialized -= PlayNextFrame;
        _height?.Kill();
        _delay?.Cancel();
    }

    private void PlayNextFrame()
    {
        // One start for each enabling: a later Initialized must not play the effect again.
        _loot.State.Initialized -= PlayNextFrame;
        _delay?.Cancel();
        _delay = new();
        PlayNextFrame(_delay.Token).Forget();
    }

    private async Task PlayNextFrame(CancellationToken token)
    {
        // In this frame, it would still be drawn on the ground at its full size.
        _visualTransform.LocalScale = Vector3.Zero;
        await Wait.NextFrame(token);
        // The object may have been destroyed during the wait.
        if (!this.Exists())
            return;
        if (World.Network.ClientActive && World.Network.Client.Objects[_loot.P2PObject.HostId] is { } host)
            Play(host.Transform.Position);
        else
            _visualTransform.LocalScale = Vector3.One;
    }

    private void Play(Vector3 hostPosition)
    {
        // Loot at x = 5 from a host at x = 3 starts at a local x of -2 and moves to 0. The host's
        // height is ignored.
        _visualTransform.LocalPosition = (hostPosition - _loot.Transform.Position) with { Y = _startHeight };
        _visualTransform.MoveLocalXTo(0, _duration);
        _visualTransform.MoveLocalZTo(0, _duration);
        _visualTransform.LocalScale = Vector3.Zero;
        _visualTransform.ScaleTo(1, _duration);
        // Rising and falling take half the time each, 0.25 s of the default 0.5 s, so the landing
        // coincides with the end of the sideways moves.
        _height = World.Tweens.Sequence()
            .Append(_visualTransform.MoveLocalYTo(World.Random.Range(_minHeight, _maxHeight), _duration / 2))
            .Append(_visualTransform.MoveLocalYTo(0, _duration / 2).Eased(_fallCurve));
    }
}
