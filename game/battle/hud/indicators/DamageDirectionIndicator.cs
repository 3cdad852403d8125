namespace Vortane.Core.UI.Hud;

/// <summary>
/// Lights up the edge of the screen from whose direction the local player's hero was hit, and pushes the picture the
/// other way.
/// </summary>
public sealed class DamageDirectionIndicator : SceneComponent
{
    private static readonly Color _defaultColor = Color.White.WithAlpha(0);

    [Authored] private Image _left = null!;
    [Authored] private Image _forward = null!;
    [Authored] private Image _right = null!;
    [Authored] private Image _back = null!;

    /// <summary>Seconds.</summary>
    [Authored] private float _appearTime = 0.1f;

    [Authored] private float _disappearTime = 0.5f;

    /// <summary>The largest angle in degrees at which a hit counts as coming from ahead.</summary>
    [Authored] private float _forwardAngle = 45;

    /// <summary>From this angle on it counts as coming from behind.</summary>
    [Authored] private float _backAngle = 135;

    /// <summary>How far the picture is pushed, in metres.</summary>
    [Authored] private float _push = 0.09f;

    private readonly Dictionary<Image, (Tween Appearing, Tween Whole)> _animations = [];
    private BattleCamera? _battleCamera;

    [Inject]
    public void ComponentConstructor(BattleCamera? battleCamera) => _battleCamera = battleCamera;

    public void Indicate(Transform casterTransform, Transform receiverTransform)
    {
        var direction = (casterTransform.Position - receiverTransform.Position) with { Y = 0 };
        var forward = receiverTransform.Forward;
        if (_battleCamera.OrNull() is { } camera)
        {
            forward = Vector3.Transform(Vector3.UnitZ, camera.RotationY);
            camera.Push(-direction * (_push / Math.Max(direction.Length(), 0.1f)));
        }

        var image = Choose(Angles.Signed(forward, direction, Vector3.UnitY));
        if (!_animations.TryGetValue(image, out var animation))
        {
            var appearing = image.FadeTo(1, _appearTime);
            _animations[image] = (appearing, World.Tweens.Sequence().Append(appearing).Append(image.FadeTo(0, _disappearTime)));
        }
        else if (animation.Appearing.IsOver)
        {
            // Not while it lights up: in a cloud the hero is hit in every frame, and the player would never see it.
            animation.Whole.Restart();
        }
    }

    public void Clear() => _left.Color = _forward.Color = _right.Color = _back.Color = _defaultColor;

    protected override void WhenEnabled() => Clear();

    /// <param name="angle">Positive to the right.</param>
    private Image Choose(float angle) => MathF.Abs(angle) switch
    {
        var away when away < _forwardAngle => _forward,
        var away when away > _backAngle => _back,
        _ => angle < 0 ? _left : _right,
    };
}
