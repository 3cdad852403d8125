namespace Vortane.Infrastructure;

/// <summary>
/// Turns an object with the camera, such as a label that always faces the player. The rotation is calculated only when
/// an observable reports a change of the camera, and applied in every frame.
/// </summary>
public sealed class AutoRotationWithCamera : Component, INormalised
{
    public const string NoObservablesError = "No observables";
    public const string DuplicateObservablesError = "Duplicate observables";

    [Authored, Fill(From.Own)] private Transform _rotatingObject = null!;
    [Authored, Fill(From.Own)] private CameraProvider _cameraProvider = null!;

    /// <summary>Set to observe the camera.</summary>
    [Authored, Fill(From.Own)] private SceneObservable[] _observables = null!;

    /// <summary>Applied one after the other to the camera's angles.</summary>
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
        // As long as there was no camera, the object keeps its own rotation.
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
