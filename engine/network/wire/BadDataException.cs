namespace Engine;

/// <summary>Thrown for invalid data from another machine. The rest of the frame is ignored.</summary>
public sealed class BadDataException(string message) : Exception(message);
