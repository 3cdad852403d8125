namespace Vortane.Core;

internal static class DisposableListExtensions
{
    /// <summary>Disposes all in their order and empties the list; a failure is logged and the next one follows.</summary>
    public static void DisposeAll(this List<IDisposable> disposables)
    {
        var all = disposables.ToArray();
        disposables.Clear();
        foreach (var disposable in all)
        {
            try
            {
                disposable.Dispose();
            }
            catch (Exception failure)
            {
                World.Current.Log.Exception(failure, disposable.GetType().Name);
            }
        }
    }
}
