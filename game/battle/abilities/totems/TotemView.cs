namespace Vortane.Core.Battle.Shared;

/// <inheritdoc/>
public sealed class TotemView : StandingObjectView<TotemAnimator>, ITotemView;
