namespace Vortane.Core.Features.Mode.Shared;

/// <summary>
/// A part of what is known of a battle's course. It tells when it can be read: on the server when it stands there, on a pure
/// client when it has arrived, on a host once.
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
