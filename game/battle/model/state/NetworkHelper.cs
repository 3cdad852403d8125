using System.Runtime.CompilerServices;

namespace Vortane.Core.Battle.Shared;

/// <summary>
/// How the server's properties change their synced variables, so that listeners are called once in each process: on a
/// host and on clients by the network, on a dedicated server from here.
/// </summary>
public static class NetworkHelper
{
    /// <summary>For numbers, flags and records.</summary>
    public static void ModifySyncVar<T>(T currentValue, T newValue, Action<T>? onSet, Action<T, T>? onSyncHook = null) =>
        Modify(currentValue, newValue, EqualityComparer<T>.Default.Equals(currentValue, newValue), onSet, onSyncHook);

    /// <inheritdoc cref="ModifySyncVar{T}(T, T, Action{T}, Action{T, T})"/>
    public static void ModifySyncVar<T>(SyncVar<T> variable, T newValue, Action<T, T> onSyncHook) =>
        ModifySyncVar(variable.Value, newValue, value => variable.Value = value, onSyncHook);

    public static void ModifySyncEnum<T>(T currentValue, T newValue, Action<T>? onSet, Action<T, T>? onSyncHook = null) where T : struct, Enum =>
        Modify(currentValue, newValue, EqualityComparer<T>.Default.Equals(currentValue, newValue), onSet, onSyncHook);

    public static void ModifySyncEnum<T>(SyncVar<T> variable, T newValue, Action<T, T> onSyncHook) where T : struct, Enum =>
        ModifySyncEnum(variable.Value, newValue, value => variable.Value = value, onSyncHook);

    /// <summary>For references. Destroyed objects count as null.</summary>
    public static void ModifyObjectSyncVar<T>(T? currentValue, T? newValue, Action<T?>? onSet, Action<T?, T?>? onSyncHook = null) where T : class =>
        Modify(currentValue, newValue, ReferenceEquals(currentValue.OrNull(), newValue.OrNull()), onSet, onSyncHook);

    /// <inheritdoc cref="ModifyObjectSyncVar{T}(T, T, Action{T}, Action{T, T})"/>
    public static void ModifyObjectSyncVar<T>(SyncVar<T?> variable, T? newValue, Action<T?, T?> onSyncHook) where T : class =>
        ModifyObjectSyncVar(variable.Value, newValue, value => variable.Value = value, onSyncHook);

    /// <summary>
    /// Writes a variable that other sides than the server may write too, and calls the listener wherever the network
    /// does not: everywhere but on a host.
    /// </summary>
    public static void Write<T>(this SyncVar<T> variable, T newValue, Action<T, T> onSyncHook)
    {
        var old = variable.Value;
        variable.Value = newValue;
        var now = variable.Value;
        if (!World.Current.Network.IsHost && !EqualityComparer<T>.Default.Equals(old, now))
            onSyncHook(old, now);
    }

    public static void Log(string message, LogLevel level, [CallerMemberName] string methodName = "") =>
        LoggerFactory.CreateLogger().Log($"{nameof(NetworkHelper)}.{methodName} | {message}", level);

    private static void Modify<T>(
        T currentValue, T newValue, bool isEqual, Action<T>? onSet, Action<T, T>? onSyncHook, [CallerMemberName] string methodName = "")
    {
        var network = World.Current.Network;
        // Clients may keep a value of their own until the server's next one, so this only warns.
        if (!network.ServerActive)
            Log("Cant set value on Client", LogLevel.Warning, methodName);
        if (isEqual)
            return;
        onSet?.Invoke(newValue);
        if (!network.ClientActive)
            onSyncHook?.Invoke(currentValue, newValue);
    }
}
