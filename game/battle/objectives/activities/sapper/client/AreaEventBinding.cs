/*
 * Links one area to one receiver for as long as the binding lives. The constructor lets the caller
 * fill in the receiver first and then subscribes to the area's events, which copy the current
 * values over. Dispose ends the subscriptions but leaves the receiver alone, so its owner has to
 * destroy it.
 */
namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

/// <summary>Keeps a view of an area up to date.</summary>
public sealed class AreaEventBinding<TReceiver> : IDisposable
    where TReceiver : class, ICapturedReceiver, ICaptureProgressReceiver, ICaptureSpeedReceiver
{
    private readonly Subscriptions _subscriptions = new();

    public AreaEventBinding(CapturableArea area, TReceiver receiver, Action<CapturableArea, TReceiver> initialize)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(area, nameof(area));
        ThrowHelper.ThrowIfArgumentNullOrDefault(receiver, nameof(receiver));
        (Area, Receiver) = (area, receiver);
        initialize(area, receiver);
        _subscriptions.Add(area.InvaderCaught, UpdateInvaders);
        _subscriptions.Add(area.InvaderLost, UpdateInvaders);
        _subscriptions.Add(area.CurrentCapturePointsChanged, UpdateProgress);
    }

    public CapturableArea Area { get; }

    public TReceiver Receiver { get; }

    public void Dispose() => _subscriptions.Dispose();

    private void UpdateInvaders()
    {
        // IsCaptured here tells that an invader is inside, not that the required points are
        // reached. CaptureSpeed likewise gets the number of invaders, not points a second.
        Receiver.IsCaptured = Area.IsInvaderCaught;
        Receiver.CaptureSpeed = Area.InvadersCount;
    }

    private void UpdateProgress(float old, float now)
    {
        Receiver.MaxProgress = Area.RequiredCapturePoints;
        Receiver.CurrentProgress = Area.CurrentCapturePoints;
    }
}
