using Vortane.Core.Battle.Shared.Activity.CapturableArea;

namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

/// <summary>The area around the cart, which moves with it.</summary>
public sealed class CartEscortCapturableArea : CapturableArea<CartCapturableAreaView, RoundCapturingDetector>;
