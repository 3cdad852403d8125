/*
 * Stores a shutdown request and, when it is true, also asks the world to quit.
 */
namespace Vortane.Core;

public sealed class ServerManualShutdownNotifier(World world)
{
    private bool _isShutdownRequired;

    public bool IsShutdownRequired
    {
        get => _isShutdownRequired;
        set
        {
            _isShutdownRequired = value;
            if (value)
                world.Quit();
        }
    }
}
