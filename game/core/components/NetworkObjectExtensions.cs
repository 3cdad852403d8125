namespace Vortane.Core;

public static class NetworkObjectExtensions
{
    /// <summary>Finds a component beside the identity of a networked object that may be gone.</summary>
    public static bool TrySafeGetComponent<T>(this NetObject? identity, [NotNullWhen(true)] out T? component) where T : class
    {
        component = identity.Exists() && identity.SceneObject.Exists() ? identity.Get<T>() : null;
        return component is not null;
    }
}
