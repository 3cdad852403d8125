namespace Vortane.Infrastructure;

/// <summary>A value that counts as absent while it is its type's default: 0, false, null.</summary>
public struct OptionalValue<T>
{
    [field: Authored] public T? Value { get; set; }

    public readonly bool HasValue => !EqualityComparer<T>.Default.Equals(Value, default);
}
