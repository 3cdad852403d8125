namespace Vortane.Core.Battle.Impact;

/// <inheritdoc/>
public sealed class TrapTemplateRoster : NetTemplateRoster<Trap>, ITrapTemplateRoster;
