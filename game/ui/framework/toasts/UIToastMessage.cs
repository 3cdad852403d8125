namespace Vortane.Core.UI.Toasters;

/// <summary>Fades in, drifts for a while, fades out and goes back to its pool.</summary>
public sealed class UIToastMessage : SceneComponent, IPoolObject, IAutoReleased
{
    [Authored] private Text _message = null!;
    [Authored, Fill(From.Own)] private UISmoothActivator _smoothActivator = null!;

    /// <summary>Seconds from the start of its fade-in to the start of its fade-out.</summary>
    [Authored] private float _lifeTime = 1;

    /// <summary>How far it drifts from its start position.</summary>
    [Authored] private Vector3 _movement;

    private Sequence? _sequence;

    public event Action<IAutoReleased>? ReadyForRelease;

    public void SetMessage(string message) => _message.Content = message;

    void IPoolObject.OnGet() => _smoothActivator.Activate(StartDrift);

    void IPoolObject.OnRelease() => Transform.LocalPosition = Vector3.Zero;

    private void StartDrift()
    {
        _sequence?.Kill();
        _sequence = World.Tweens.Sequence();
        _sequence.Append(Transform.MoveLocalTo(_movement, _lifeTime));
        _sequence.Call(_lifeTime, () => _smoothActivator.Deactivate(onComplete: () => ReadyForRelease?.Invoke(this)));
        _sequence.TiedTo(SceneObject);
    }
}
