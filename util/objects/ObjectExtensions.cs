namespace Corestone.Runtime;

public static class ObjectExtensions
{
    /// <summary>
    /// A sequence of this one object. Not called as an extension: that would win over the platform's own of the same
    /// name and make a list into a sequence of one list.
    /// </summary>
    public static IEnumerable<T> AsEnumerable<T>(T obj)
    {
        yield return obj;
    }
}
