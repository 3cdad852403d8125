namespace Engine;

/// <summary>Bytes from another machine that are not what they should be. The reader gives up on the whole frame.</summary>
public sealed class BadDataException(string message) : Exception(message);
