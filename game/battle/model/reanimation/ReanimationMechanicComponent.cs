namespace Vortane.Core.Battle.Shared.Unit.Reanimation;

/// <inheritdoc cref="IReanimationMechanic"/>
public sealed class ReanimationMechanicComponent : Component, IReanimationMechanic
{
    [Authored] private Transform _pointerPoint = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private ReanimationAreaComponent _areaComponent = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private ReanimationProgressComponent _progress = null!;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private UnitReanimationState _state = null!;

    [field: Authored] public SceneEvent Completed { get; private set; } = new();
    [field: Authored] public SceneEvent Restored { get; private set; } = new();
    [field: Authored] public SceneEvent Activated { get; private set; } = new();
    [field: Authored] public SceneEvent Deactivated { get; private set; } = new();

    public bool IsActive => _areaComponent.AreaVisitorsCount > 0 || _state.IsSelfReanimation;

    public Transform PointerPoint => _pointerPoint;

    public IAreaOfInterest AreaOfInterest => _areaComponent;

    public IProgress Progress => _progress;

    public void SetSelfReanimation() => _state.IsSelfReanimation = true;
}
