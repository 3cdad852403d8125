using Vortane.Core.Battle.Shared.Activity.CapturableArea;

namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

/// <summary>Goes along with the cart.</summary>
public sealed class CartEscortCapturableArea : CapturableArea<CartCapturableAreaView, RoundCapturingDetector>;
