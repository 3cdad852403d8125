namespace Vortane.Infrastructure;

/// <summary>Makes plain objects with the services that they ask for.</summary>
public interface IObjectFactory
{
    T Instantiate<T>();

    /// <summary>The given arguments are used before any service.</summary>
    T Instantiate<T>(IEnumerable<object> ctorArgs);
}
