/*
 * Turns an ObjectLink into a scene object. Resolve chooses by the link's type: a direct link gives
 * its object as it is, while a path is split into names that are followed from a start object. The
 * result is null if nothing is linked or found; an unknown type throws.
 */
using Engine;

namespace Corestone.Runtime;

/// <summary>Finds the objects of links. Relative paths start at the object that it was created for.</summary>
public sealed class ObjectLinkResolver
{
    private readonly SceneObject _root;

    public ObjectLinkResolver(SceneObject root)
    {
        ArgumentNullException.ThrowIfNull(root);
        _root = root;
    }

    public SceneObject? Resolve(ObjectLink objectLink) => objectLink.Type switch
    {
        ObjectLink.LinkType.SceneLink => ResolveAsLink(objectLink.Object),
        ObjectLink.LinkType.ScenePath => ResolveAsPath(objectLink.Path!),
        _ => throw new ArgumentOutOfRangeException(nameof(ObjectLink.LinkType), objectLink.Type, null),
    };

    public SceneObject? ResolveAsLink(SceneObject? linkedObject) => linkedObject;

    public SceneObject? ResolveAsPath(SceneObjectPath objectPath)
    {
        var names = objectPath.Path.Split(SceneObjectPath.Divider);
        // For "Body/Arm", a relative path looks for Body from the root object. An absolute one
        // finds Body in the loaded scenes and looks only for Arm from there.
        var (start, steps) = objectPath.Type switch
        {
            SceneObjectPath.PathType.Relative => (_root, names),
            SceneObjectPath.PathType.Absolute => (_root.World.Scenes.FindByName(names[0]), names[1..]),
            _ => throw new ArgumentOutOfRangeException(nameof(SceneObjectPath.PathType), objectPath.Type, null),
        };
        // Without a start object no step is taken, and the result is null.
        return start.OrNull()?.FindRecursively(steps);
    }
}
