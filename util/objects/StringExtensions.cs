/*
 * Null or empty check as an extension; after false, the compiler treats the string as non-null.
 */
namespace Corestone.Runtime;

public static class StringExtensions
{
    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? s) => string.IsNullOrEmpty(s);
}
