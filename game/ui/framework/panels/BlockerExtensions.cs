namespace Vortane.Core.UI;

public static class BlockerExtensions
{
    /// <summary>Lets something on the screen take every press until the work has ended, well or not.</summary>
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
