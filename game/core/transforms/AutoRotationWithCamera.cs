namespace Vortane.Infrastructure;

/// <summary>
/// Turns an object as the camera is turned, such as a label that shall always face the player. It works the rotation out
/// only when an observable tells a change of the camera, and holds the object to it in every frame.
/// </summary>
public sealed class AutoRotationWithCamera : Component, INormalised
{
    public const string NoObservablesError = "No observables";
    public const string DuplicateObservablesError = "Duplicate observables";

    [Authored, Fill(From.Own)] private Transform _rotatingObject = null!;
    [Authored, Fill(From.Own)] private CameraProvider _cameraProvider = null!;

    /// <summary>They are pointed at the camera.</summary>
    [Authored, Fill(From.Own)] private SceneObservable[] _observables = null!;

    /// <summary>Each gets what the one before has made of the camera's angles.</summary>
    [Authored, Fill(From.Own)] private Vector3Filter[] _filters = null!;

    private readonly Subscriptions _subscriptions = new();
    private Transform? _cameraTransform;
    private Vector3 _rotationVector;

    void INormalised.Normalise(string address)
    {
        if (!HasObservables())
            throw new InvalidOperationException(NoObservablesError);
        if (!AreObservablesUnique())
            throw new InvalidOperationException(DuplicateObservablesError);
    }

    protected override void OnEnabled()
    {
        UpdateObservableCamera();
        foreach (var observable in _observables)
            _subscriptions.Add(observable.Changed, UpdateRotation);
    }

    protected override void OnDisabled() => _subscriptions.Dispose();

    protected override void Frame()
    {
        if (!_cameraTransform.Exists())
            UpdateObservableCamera();
    }

    protected override void LateFrame()
    {
        // Before there was any camera the object keeps its own rotation.
        if (_cameraTransform is not null)
            _rotatingObject.EulerAngles = _rotationVector;
    }

    private bool HasObservables() => _observables is { Length: > 0 };

    private bool AreObservablesUnique() => _observables is null || !Validator.HasDuplicateElements(_observables);

    private void UpdateObservableCamera()
    {
        if (_cameraProvider.Camera is not { } camera)
            return;
        _cameraTransform = camera.Transform;
        foreach (var observable in _observables)
            observable.SetObservable(_cameraTransform);
        UpdateRotation();
        _rotatingObject.EulerAngles = _rotationVector;
    }

    private void UpdateRotation()
    {
        _rotationVector = _cameraTransform.OrNull()?.EulerAngles ?? Vector3.Zero;
        foreach (var filter in _filters)
            _rotationVector = filter.Filter(_rotatingObject, _rotationVector);
    }
}
