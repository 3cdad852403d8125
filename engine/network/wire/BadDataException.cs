namespace Engine;

/// <summary>Thrown for invalid data from another machine. A server disconnects the sender; a client skips the frame.</summary>
public sealed class BadDataException(string message) : Exception(message);
