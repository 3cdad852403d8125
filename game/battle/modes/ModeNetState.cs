namespace Vortane.Core.Features.Mode.Shared;

/// <summary>
/// A part of a battle's state that clients can read. It raises an event when it is ready: on the server when it is
/// created, on a pure client when it has arrived, on a host once.
/// </summary>
public abstract class ModeNetState<TSelf> : NetComponent where TSelf : ModeNetState<TSelf>
{
    public event Action<TSelf>? Initialized;

    public bool IsInitialized { get; private set; }

    public void Initialize()
    {
        IsInitialized = true;
        Initialized?.Invoke((TSelf)this);
    }

    public void Deinitialize() => IsInitialized = false;

    protected override void WhenServerStarts() => Initialize();

    protected override void WhenServerStops() => Deinitialize();

    protected override void WhenClientStarts()
    {
        if (IsClientOnly)
            Initialize();
    }

    protected override void WhenClientStops()
    {
        if (IsClientOnly)
            Deinitialize();
    }
}
