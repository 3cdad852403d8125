namespace Engine;

/// <summary>
/// Stands behind the arguments of <c>Relay</c>, whose last parameter is the caller's name: without it a text as last
/// argument would be taken for that name. Nobody passes it.
/// </summary>
public readonly struct RelayEnd;
