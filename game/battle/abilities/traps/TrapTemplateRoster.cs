namespace Vortane.Core.Battle.Shared.Capturing;

/// <inheritdoc/>
public sealed class TrapTemplateRoster : NetTemplateRoster<Trap>, ITrapTemplateRoster;
