/*
 * Typed cloning, which CloneableExtensions calls on each element of a sequence.
 */
namespace Corestone.Runtime;

public interface ICloneable<out T>
{
    T Clone();
}
