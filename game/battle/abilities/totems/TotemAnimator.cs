namespace Vortane.Core.Battle.Shared;

/// <inheritdoc/>
public sealed class TotemAnimator : StandingObjectAnimator;
