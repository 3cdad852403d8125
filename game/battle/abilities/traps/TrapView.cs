namespace Vortane.Core.Battle.Shared.Capturing;

/// <inheritdoc/>
public sealed class TrapView : StandingObjectView<TrapAnimator>, ITrapView;
