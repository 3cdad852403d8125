using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Tracks which colliders are inside each trigger, and reports after each step what has entered and left. One of each
/// pair needs a body, or every trigger would report the ground below it.
/// </summary>
internal sealed class TriggerWatch(Physics physics)
{
    private readonly List<Collider> _triggers = [];
    private readonly List<Report> _reports = [];
    private int _step;

    /// <summary>A collider inside a trigger, with the <see cref="Collider.Life"/> that it had when it entered.</summary>
    internal struct Guest
    {
        public Collider Collider;
        public int Life, Seen;
    }

    private readonly record struct Report(Collider Trigger, int TriggerLife, Collider Other, int OtherLife, bool Entered);

    /// <summary>Starts to watch a trigger, or stops if the collider has become solid.</summary>
    public void Note(Collider collider)
    {
        if (collider.IsTrigger == collider.IsWatched)
            return;
        if (collider.IsWatched)
        {
            Forget(collider);
            return;
        }

        collider.IsWatched = true;
        collider.Guests ??= [];
        _triggers.Add(collider);
    }

    public void Forget(Collider collider)
    {
        if (!collider.IsWatched)
            return;
        collider.IsWatched = false;
        collider.Guests!.Clear();
        _triggers.Remove(collider);
    }

    public void Step()
    {
        _step++;
        foreach (var trigger in _triggers)
        {
            // Triggers on layers that ignore all others only serve as targets for rays, and have nothing to report.
            if (trigger.Guests!.Count > 0 || !physics.IgnoresAllLayers(trigger))
                FindChanges(trigger, trigger.Guests);
        }

        foreach (var report in _reports)
        {
            Notify(report.Trigger, report.TriggerLife, report.Other, report.OtherLife, report.Entered);
            Notify(report.Other, report.OtherLife, report.Trigger, report.TriggerLife, report.Entered);
        }

        _reports.Clear();
    }

    private void FindChanges(Collider trigger, List<Guest> guests)
    {
        var bounds = trigger.Volume.Bounds;
        foreach (var other in physics.Near(bounds.Min, bounds.Max, trigger))
        {
            // Of two triggers, the one switched on later reports for both.
            if (other == trigger || other.IsTrigger && other.Life > trigger.Life || trigger.Owner is null && other.Owner is null)
                continue;
            if (!Physics.CanTouchOnAllowedLayers(trigger, other) || !Volume.Overlap(trigger.Volume, other.Volume) || WasInside(guests, other))
                continue;
            // While the network holds an object back, it would be notified before its start. It enters once it is
            // released.
            if (trigger.SceneObject.IsLoopHeld || other.SceneObject.IsLoopHeld)
                continue;
            guests.Add(new() { Collider = other, Life = other.Life, Seen = _step });
            _reports.Add(new(trigger, trigger.Life, other, other.Life, Entered: true));
        }

        for (var i = guests.Count - 1; i >= 0; i--)
        {
            var guest = guests[i];
            if (guest.Seen == _step)
                continue;
            guests.RemoveAt(i);
            _reports.Add(new(trigger, trigger.Life, guest.Collider, guest.Life, Entered: false));
        }
    }

    private bool WasInside(List<Guest> guests, Collider collider)
    {
        foreach (ref var guest in CollectionsMarshal.AsSpan(guests))
        {
            if (guest.Collider != collider || guest.Life != collider.Life)
                continue;
            guest.Seen = _step;
            return true;
        }

        return false;
    }

    /// <summary>
    /// Notifies the listeners of one collider about the other. Earlier listeners may have switched, moved or destroyed
    /// either of them. A collider that is or was switched off meanwhile neither enters nor leaves.
    /// </summary>
    private static void Notify(Collider own, int ownLife, Collider other, int otherLife, bool entered)
    {
        var bodys = own.Owner?.SceneObject;
        NotifyAll(own.SceneObject);
        if (bodys is not null && bodys != own.SceneObject)
            NotifyAll(bodys);

        void NotifyAll(SceneObject listeners)
        {
            for (var i = 0; i < listeners.Components.Count; i++)
            {
                if (!own.IsWorking || own.Life != ownLife || !other.IsWorking || other.Life != otherLife)
                    return;
                if (listeners.Components[i] is not { IsWorking: true } component || component is not ITriggerReports reports)
                    continue;
                HookLoop.Start(component);
                try
                {
                    if (entered)
                        reports.TriggerEntered(other);
                    else
                        reports.TriggerLeft(other);
                }
                catch (Exception failure)
                {
                    component.World.Log.Exception(failure, $"{component}.{(entered ? nameof(ITriggerReports.TriggerEntered) : nameof(ITriggerReports.TriggerLeft))}");
                }
            }
        }
    }
}
