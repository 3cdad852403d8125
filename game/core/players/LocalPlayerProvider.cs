namespace Vortane.Infrastructure;

/// <summary>The networked object of the player at this machine, and the listeners that wait for it.</summary>
public static class LocalPlayerProvider
{
    /// <summary>None before it is spawned, and none on a dedicated server.</summary>
    public static NetObject? LocalPlayer => World.Current.Network.Client.Player;

    public static bool IsInitialized => LocalPlayer.Exists();

    /// <summary>
    /// Calls the listener once when the player appears. It is not called for a player who is there already: check that
    /// first.
    /// </summary>
    public static void AddInitializationListener(Action listener)
    {
        if (IsInitialized)
            return;
        var waiting = World.Current.Slot<Waiting>();
        waiting.Listeners.Add(listener);
        if (waiting.Task is not null)
            return;
        waiting.Task = WaitForPlayer(waiting);
        waiting.Task.Forget();
    }

    public static void RemoveInitializationListener(Action listener) => World.Current.Slot<Waiting>().Listeners.Remove(listener);

    private static async Task WaitForPlayer(Waiting waiting)
    {
        while (!IsInitialized)
            await Wait.NextFrame();

        // Cleared before the listeners are called, so that they can begin the next wait.
        var listeners = waiting.Listeners.ToArray();
        waiting.Listeners.Clear();
        waiting.Task = null;
        foreach (var listener in listeners)
        {
            try
            {
                listener();
            }
            catch (Exception failure)
            {
                World.Current.Log.Exception(failure);
            }
        }
    }

    private sealed class Waiting
    {
        public readonly List<Action> Listeners = [];
        public Task? Task;
    }
}
