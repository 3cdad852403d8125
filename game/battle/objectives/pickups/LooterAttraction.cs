namespace Vortane.Core;

/// <summary>Makes a pickup fly to its collector.</summary>
public sealed class LooterAttraction : SceneComponent
{
    private readonly LooterAttractionCache _cache = new();

    /// <summary>The share of the way, from 0 to 1, over the share of the time.</summary>
    [Authored] private Curve _animationCurve = new();

    [Authored] private Curve _scaleCurve = new();

    /// <summary>Seconds.</summary>
    [Authored] private float _durationTime = 1;

    /// <summary>Metres above the collector's feet.</summary>
    [Authored] private float _positionHeight = 0.8f;

    private Routine? _flight;

    /// <param name="onFinish">Also called when the pickup or the target disappears on the way.</param>
    public void FollowTarget(Transform target, Action onFinish)
    {
        Reset();
        _cache.Cache(Transform);
        _flight = this.Run(token => Fly(target, onFinish, token));
    }

    /// <summary>Cancels the flight and restores the pickup's position and size.</summary>
    public void Reset()
    {
        _flight?.Stop();
        _flight = null;
        if (_cache.HasCache)
            _cache.Restore(Transform);
    }

    private async Task Fly(Transform target, Action onFinish, CancellationToken token)
    {
        var start = Transform.Position;
        for (var elapsed = 0f; elapsed < _durationTime && target.Exists();)
        {
            elapsed += World.Clock.Delta;
            var part = elapsed / _durationTime;
            var goal = target.Position + Vector3.UnitY * _positionHeight;
            Transform.Position = Vector3.Lerp(start, goal, Math.Clamp(_animationCurve.At(part), 0, 1));
            Transform.LocalScale = new(_scaleCurve.At(part));
            await Wait.NextFrame(token);
        }

        onFinish();
    }
}
