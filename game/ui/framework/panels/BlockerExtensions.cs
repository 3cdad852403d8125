namespace Vortane.Core.UI;

public static class BlockerExtensions
{
    /// <summary>Blocks all presses by an object on the screen until the work has ended, whether it succeeds or fails.</summary>
    public static async Task<T> BlockDuring<T>(this SceneObject blocker, Func<Task<T>> work)
    {
        blocker.Active = true;
        try
        {
            return await work();
        }
        finally
        {
            if (blocker.Exists())
                blocker.Active = false;
        }
    }
}
