namespace Vortane.Infrastructure;

/// <summary>Stopping it stops whatever the phone plays at that moment.</summary>
public sealed class AndroidVibration(Action cancelDelegate) : IVibration
{
    private readonly Action _cancelDelegate = cancelDelegate;

    public void Stop() => _cancelDelegate();
}
