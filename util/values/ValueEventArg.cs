namespace Corestone.Runtime;

/// <summary>The old and the new value, for events about a change.</summary>
public readonly struct ValueEventArg<TValue>(TValue oldValue, TValue newValue)
{
    public readonly TValue OldValue = oldValue;
    public readonly TValue NewValue = newValue;
}
