namespace Corestone.Runtime;

/// <summary>What a notification carries that tells both the old value and the new one.</summary>
public readonly struct ValueEventArg<TValue>(TValue oldValue, TValue newValue)
{
    public readonly TValue OldValue = oldValue;
    public readonly TValue NewValue = newValue;
}
