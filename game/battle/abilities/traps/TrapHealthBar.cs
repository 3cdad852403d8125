namespace Vortane.Core.Battle.Shared.Capturing;

/// <inheritdoc/>
public sealed class TrapHealthBar : StandingObjectHealthBar<TrapState>;
