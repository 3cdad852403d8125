/*
 * Holds what is seen of a cart: a model that can be switched on and off, and its movement
 * indicator.
 */
namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

public sealed class RailCartView : SceneComponent
{
    [Authored] private SceneObject _model = null!;

    [field: Authored] public CartMovementIndicator MovementIndicator { get; private set; } = null!;

    public void SetActive(bool isActive) => _model.Active = isActive;
}
