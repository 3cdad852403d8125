namespace Vortane.Core.Battle.Shared;

/// <inheritdoc/>
public sealed class TotemHealthBar : StandingObjectHealthBar<TotemState>;
