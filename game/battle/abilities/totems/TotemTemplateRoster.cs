namespace Vortane.Core.Battle.Shared;

/// <inheritdoc/>
public sealed class TotemTemplateRoster : NetTemplateRoster<Totem>, ITotemTemplateRoster;
