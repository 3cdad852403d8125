namespace Vortane.Infrastructure;

public static class ObjectAsyncExtensions
{
    /// <summary>Waits until the loaded scenes hold an active object or component of the type; searches again after each delay.</summary>
    public static async Task<T> FindSceneObjectAsync<T>(TimeSpan findDelay) where T : class
    {
        var scenes = World.Current.Scenes;
        var found = scenes.First<T>();
        while (!found.Exists())
        {
            found = scenes.First<T>();
            await Wait.Seconds(findDelay.TotalSeconds);
        }

        return found;
    }
}
