namespace Engine;

/// <summary>Bytes from another machine that are not what they should be. Whoever reads them gives up on the whole frame.</summary>
public sealed class BadDataException(string message) : Exception(message);
