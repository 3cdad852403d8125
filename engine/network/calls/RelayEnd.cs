namespace Engine;

/// <summary>
/// Separates the arguments of <c>Relay</c> from its last parameter, the caller's name: without it a text as last
/// argument would be taken for that name. It is never passed.
/// </summary>
public readonly struct RelayEnd;
