namespace Corestone.Runtime;

/// <summary>A value that reports its changes. Two of them are equal if their values are equal.</summary>
public sealed class RxValue<TValue>(TValue value) : IRxReadOnlyValue<TValue>
{
    private TValue _value = value;

    /// <summary>Raised with the new value, after it was stored.</summary>
    public event Action<TValue>? Changed;

    public TValue Value
    {
        get => _value;
        set
        {
            if (Equals(_value, value))
                return;
            _value = value;
            // A listener may set another value. The listeners after it still get this one.
            Changed?.Invoke(value);
        }
    }

    public static implicit operator TValue(RxValue<TValue> rx) => rx.Value;

    public static bool operator ==(RxValue<TValue>? a, RxValue<TValue>? b) => a is null ? b is null : a.Equals(b);

    public static bool operator !=(RxValue<TValue>? a, RxValue<TValue>? b) => !(a == b);

    public static bool operator ==(RxValue<TValue>? rx, TValue value) => rx is not null && rx.Equals(value);

    public static bool operator !=(RxValue<TValue>? rx, TValue value) => !(rx == value);

    public static bool operator ==(TValue value, RxValue<TValue>? rx) => rx == value;

    public static bool operator !=(TValue value, RxValue<TValue>? rx) => !(rx == value);

    public bool Equals(TValue? value) => value is not null && Equals(_value, value);

    public bool Equals(RxValue<TValue>? other) => other is not null && Equals(_value, other._value);

    public bool Equals(IRxReadOnlyValue<TValue>? other) => other is not null && Equals(_value, other.Value);

    public override bool Equals(object? obj) =>
        (obj is TValue value && Equals(value)) || (obj is IRxReadOnlyValue<TValue> other && Equals(other));

    public override int GetHashCode() => _value?.GetHashCode() ?? 0;

    public override string ToString() => _value?.ToString() ?? "";
}
