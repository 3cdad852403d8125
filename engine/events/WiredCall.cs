using System.Reflection;

namespace Engine;

/// <summary>
/// A call that content has wired and that does not take the event's own values: it takes none, or one that is written
/// down in the file.
/// </summary>
internal sealed class WiredCall(object target, MethodInfo method, object?[] values) : ICopiesItself
{
    /// <summary>A listener of the event's kind that makes the call.</summary>
    public Delegate For(Type listener)
    {
        var given = listener.GetGenericArguments();
        var take = typeof(WiredCall).GetMethods(BindingFlags.Instance | BindingFlags.NonPublic)
            .Single(own => own.Name == nameof(Take) && own.GetParameters().Length == given.Length);
        return Delegate.CreateDelegate(listener, this, given.Length > 0 ? take.MakeGenericMethod(given) : take);
    }

    object ICopiesItself.CopyInto(CopyMap map) => new WiredCall(map.Copy(target), method, [.. values.Select(map.Copy)]);

    private void Take() => method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, values, null);

    private void Take<T>(T _) => Take();

    private void Take<T1, T2>(T1 _, T2 __) => Take();

    private void Take<T1, T2, T3>(T1 _, T2 __, T3 ___) => Take();
}
