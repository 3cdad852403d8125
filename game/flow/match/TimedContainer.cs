namespace Vortane.Core;

/// <summary>A value that expires at a time on the device's clock.</summary>
public sealed class TimedContainer<T>(T data, DateTime expiresAfter) : IReadOnlyTimedContainer<T>
{
    private DateTime _expiresAfter = expiresAfter;

    public TimedContainer(T data, TimeSpan expiresAfter) : this(data, Now + expiresAfter) { }

    public T Data { get; set; } = data;

    public bool IsExpired => Now >= _expiresAfter;

    /// <summary>Negative once it has expired.</summary>
    public TimeSpan TimeLeft => _expiresAfter - Now;

    private static DateTime Now => World.Current.Clock.LocalNow;

    public void Prolong(TimeSpan time) => _expiresAfter += time;
}
