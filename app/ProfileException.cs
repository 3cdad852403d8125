namespace App;

/// <summary>Why a profile can't be played now, in words for its player.</summary>
internal sealed class ProfileException(string message, Exception cause) : Exception(message, cause);
