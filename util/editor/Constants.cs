/*
 * Holds a compile-time constant, which is copied into the code that uses it.
 */
namespace Corestone.Runtime;

public static class Constants
{
    public const string Domain = "";
}
