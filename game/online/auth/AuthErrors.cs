/*
 * Turns a failure into one line of text, with the code for account and service exceptions and the
 * message alone for others.
 */
namespace Vortane.Infrastructure.Services.Auth;

internal static class AuthErrors
{
    /// <summary>For the log; no player reads it.</summary>
    public static string Describe(Exception failure) => failure switch
    {
        AccountException refused => $"Authentication failed. Code: {refused.Code}. Message: {refused.Message}.",
        ServiceException request => $"Request failed. Code: {request.Code}. Message: {request.Message}.",
        _ => $"Unknown failure. Message: {failure.Message}",
    };
}
