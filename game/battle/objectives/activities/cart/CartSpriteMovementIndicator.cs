namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

/// <summary>With pictures in the scene.</summary>
public sealed class CartSpriteMovementIndicator : CartMovementIndicator<UISmoothSpriteActivator>;
