/*
 * Forwards to the runtime library's check of the same name, so callers need only this namespace.
 */
namespace Vortane.Infrastructure;

public static class TypeExtensions
{
    /// <inheritdoc cref="Corestone.Runtime.Reflection.TypeExtensions.IsDerivedFrom"/>
    public static bool IsDerivedFrom(this Type? checkedType, Type? targetType) =>
        Corestone.Runtime.Reflection.TypeExtensions.IsDerivedFrom(checkedType, targetType);
}
