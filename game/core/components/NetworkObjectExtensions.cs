namespace Vortane.Core;

public static class NetworkObjectExtensions
{
    /// <summary>False for an object that is gone, or was never there.</summary>
    public static bool TrySafeGetComponent<T>(this NetObject? identity, [NotNullWhen(true)] out T? component) where T : class
    {
        component = identity.Exists() && identity.SceneObject.Exists() ? identity.Get<T>() : null;
        return component is not null;
    }
}
