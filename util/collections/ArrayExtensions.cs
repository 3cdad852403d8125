/*
 * Swaps two elements in place, or appends one by building a new array.
 */
namespace Corestone.Runtime;

public static class ArrayExtensions
{
    public static void Swap<T>(this T[] array, int index1, int index2) =>
        (array[index1], array[index2]) = (array[index2], array[index1]);

    public static T[] CopyWithElementAtEnd<T>(this T[] array, T endElement) => [.. array, endElement];
}
