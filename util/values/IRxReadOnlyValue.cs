namespace Corestone.Runtime;

/// <summary>A value that can be read and observed, but not changed.</summary>
public interface IRxReadOnlyValue<TValue> : IEquatable<RxValue<TValue>>, IEquatable<TValue>
{
    event Action<TValue>? Changed;

    TValue Value { get; }
}
