namespace Engine;

/// <summary>An online service refused a call or was not to be had.</summary>
public class ServiceException(int code, string message) : Exception(message)
{
    public const int Unavailable = 503;
    public const int NotFound = 404;
    public const int Refused = 400;
    public const int NotSignedIn = 401;

    public int Code { get; } = code;
}
