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
        var call = typeof(WiredCall).GetMethods(BindingFlags.Instance | BindingFlags.NonPublic)
            .Single(own => own.Name == nameof(Call) && own.GetParameters().Length == given.Length);
        return Delegate.CreateDelegate(listener, this, given.Length > 0 ? call.MakeGenericMethod(given) : call);
    }

    object ICopiesItself.CopyInto(CopyMap map) => new WiredCall(map.Copy(target), method, [.. values.Select(map.Copy)]);

    private void Call() => method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, values, null);

    private void Call<T>(T _) => Call();

    private void Call<T1, T2>(T1 _, T2 __) => Call();

    private void Call<T1, T2, T3>(T1 _, T2 __, T3 ___) => Call();
}
