namespace Vortane.Core.UI;

/// <summary>Changes the size of an object rhythmically while it is enabled, to draw attention.</summary>
public sealed class PulsationEffect : SceneComponent
{
    [Authored, Fill(From.Own)] private Transform _transform = null!;

    /// <summary>The far end of the pulse.</summary>
    [Authored] private Vector3 _scale = Vector3.One;

    /// <summary>Seconds from one end to the other.</summary>
    [Authored] private float _time = 1;

    private Vector3 _originScale;
    private Tween? _tweener;

    protected override void WhenEnabled()
    {
        _originScale = _transform.LocalScale;
        Play();
    }

    protected override void WhenDisabled() => Stop();

    private void Play()
    {
        Stop();
        _tweener = _transform.ScaleTo(_scale, _time).Looped(kind: LoopKind.ThereAndBack);
    }

    private void Stop()
    {
        _tweener?.Kill();
        _transform.LocalScale = _originScale;
    }
}
