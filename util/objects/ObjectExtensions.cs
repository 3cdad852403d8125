namespace Corestone.Runtime;

public static class ObjectExtensions
{
    /// <summary>
    /// Returns a sequence with this object as its only element. Not an extension method, because it would be preferred
    /// to the platform's method with the same name and make a list the only element of a sequence.
    /// </summary>
    public static IEnumerable<T> AsEnumerable<T>(T obj)
    {
        yield return obj;
    }
}
