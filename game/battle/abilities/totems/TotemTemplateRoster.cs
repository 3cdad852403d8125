namespace Vortane.Core.Battle.Impact;

/// <inheritdoc/>
public sealed class TotemTemplateRoster : NetTemplateRoster<Totem>, ITotemTemplateRoster;
