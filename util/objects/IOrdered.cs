/*
 * Exposes a whole number for ordering; the interface itself sorts nothing.
 */
namespace Corestone.Runtime;

public interface IOrdered
{
    int Order { get; }
}
