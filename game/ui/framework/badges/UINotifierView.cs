/*
 * Runs an endless attention sequence on the badge while its object is active: rest, grow, shake,
 * shrink. Show and Hide only switch the object, and the enabling and disabling that follow build
 * and end the sequence.
 */
namespace Vortane.Core.UI;

/// <summary>The small badge for something new. It moves to draw attention as long as it is shown.</summary>
public sealed class UINotifierView : SceneComponent
{
    [Authored, Fill(From.Own)] private UiRect _rectTransform = null!;

    /// <summary>Whether the badge moves. It is off for badges in long lists.</summary>
    [Authored] private bool _moves = true;

    /// <summary>Seconds of rest before each round.</summary>
    [Authored] private float _delay = 1;

    [Authored] private float _scale = 1.4f;
    [Authored] private float _pivot = 0.3f;
    [Authored] private float _scaleDuration = 0.4f;
    [Authored] private float _shakeDuration = 0.5f;

    /// <summary>Degrees.</summary>
    [Authored] private float _shakeStrength = 20;

    /// <summary>
    /// The number of swings in one shake. It has to be above 0, because the shake duration is
    /// divided by it.
    /// </summary>
    [Authored] private int _shakeVibratio = 10;
    [Authored] private Vector3 _defaultScale = Vector3.One;
    [Authored] private Vector2 _defaultPivot = new(0.5f);

    private Tween? _tween;

    public void Show() => SceneObject.Active = true;

    public void Hide() => SceneObject.Active = false;

    protected override void WhenEnabled()
    {
        if (!_moves)
            return;
        // Each run starts from the authored pose, not from where an interrupted one left the
        // badge.
        _rectTransform.LocalScale = _defaultScale;
        _rectTransform.LocalRotation = Quaternion.Identity;
        _rectTransform.Pivot = _defaultPivot;
        // The time of one swing from side to side: 0.5 seconds / 10 = 0.05.
        var swing = _shakeDuration / _shakeVibratio;
        var sequence = World.Tweens.Sequence();
        sequence.Wait(_delay);
        sequence.Append(_rectTransform.ScaleTo(_scale, _scaleDuration).Eased(Ease.InBack));
        sequence.Join(PivotTo(_pivot).Eased(Ease.InBack));
        sequence.Append(_rectTransform.RotateTo(new Vector3(0, 0, _shakeStrength), swing / 4));
        // Starts at the positive angle reached just before. Ten passes, an even number, end there
        // again, and the next step turns the badge upright.
        sequence.Append(_rectTransform.RotateTo(new Vector3(0, 0, -_shakeStrength), swing).Eased(Ease.Linear).Looped(_shakeVibratio, LoopKind.ThereAndBack));
        sequence.Append(_rectTransform.RotateTo(Vector3.Zero, swing / 4));
        sequence.Append(_rectTransform.ScaleTo(1, _scaleDuration).Eased(Ease.InOutBack));
        sequence.Join(PivotTo(0.5f).Eased(Ease.InOutBack));
        // With the default values a round takes 1 + 0.4 + 0.0125 + 0.5 + 0.0125 + 0.4 = 2.325
        // seconds.
        _tween = sequence.Looped();
    }

    protected override void WhenDisabled()
    {
        _tween?.Complete();
        _tween?.Kill();
    }

    /// <summary>
    /// Only the height of the pivot moves; its horizontal part stays at the default.
    /// </summary>
    private Tween PivotTo(float y) => _rectTransform.PivotTo(_defaultPivot with { Y = y }, _scaleDuration);
}
