namespace Engine;

/// <summary>
/// Separates the arguments of <c>Relay</c> from its last parameter, the caller's name. Otherwise, a string as the last
/// argument would be taken for that name. Never pass it.
/// </summary>
public readonly struct RelayEnd;
