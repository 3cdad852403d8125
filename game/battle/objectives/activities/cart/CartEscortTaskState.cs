/*
 * Carries the cart's action from the server's task, which writes it, to the client's handler,
 * which redraws when CartActionChanged is raised.
 */
namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

/// <inheritdoc cref="IReadOnlyCartEscortTaskState"/>
public sealed class CartEscortTaskState : ActivityTaskState<CartEscortTaskState, CartEscortActivityConfig>, IReadOnlyCartEscortTaskState
{
    private readonly SyncVar<CartMovementAction> _cartAction;

    /// <summary>
    /// Standing has to be set here, because the zero value of the enum is MovingBackward.
    /// </summary>
    public CartEscortTaskState() => _cartAction = new(OnCartActionChanged) { Value = CartMovementAction.Standing };

    /// <summary>The cart's old and new action.</summary>
    [field: Authored] public SceneEvent<CartMovementAction, CartMovementAction> CartActionChanged { get; private set; } = new();

    public CartMovementAction CartAction
    {
        get => _cartAction.Value;
        set
        {
            // The write takes effect only where CheckServer returns true.
            if (CheckServer())
                _cartAction.Write(value, OnCartActionChanged);
        }
    }

    private void OnCartActionChanged(CartMovementAction old, CartMovementAction now) => CartActionChanged.Invoke(old, now);
}
