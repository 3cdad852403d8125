namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

/// <summary>Shows the movement with pictures in the scene.</summary>
public sealed class CartSpriteMovementIndicator : CartMovementIndicator<UISmoothSpriteActivator>;
