/*
 * Lets callers switch an object on or off and read which it is.
 */
namespace Corestone.Runtime;

public interface IEnabling
{
    bool IsEnabled { get; }

    void Enable();

    void Disable();
}
