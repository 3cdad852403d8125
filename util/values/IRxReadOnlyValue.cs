namespace Corestone.Runtime;

/// <summary>A value that can be read and listened to, but not assigned.</summary>
public interface IRxReadOnlyValue<TValue> : IEquatable<RxValue<TValue>>, IEquatable<TValue>
{
    event Action<TValue>? Changed;

    TValue Value { get; }
}
