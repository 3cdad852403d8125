/*
 * Exposes a read-only identifier whose type the implementing class chooses.
 */
namespace Corestone.Runtime;

public interface IIdentifiable<out T>
{
    T Id { get; }
}
