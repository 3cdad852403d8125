namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

/// <summary>Uses pictures in the scene.</summary>
public sealed class CartSpriteMovementIndicator : CartMovementIndicator<UISmoothSpriteActivator>;
