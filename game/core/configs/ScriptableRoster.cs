/*
 * Makes a list of assets a config of its own; an initializer's list is copied, so later changes to
 * it don't show here.
 */
namespace Vortane.Infrastructure;

/// <summary>A configuration that lists others.</summary>
public abstract class ScriptableRoster<T> : ScriptableConfig where T : Asset
{
    [Authored] private T[] _objects = [];

    public IReadOnlyList<T> Objects
    {
        get => _objects;
        init => _objects = [.. value];
    }
}
