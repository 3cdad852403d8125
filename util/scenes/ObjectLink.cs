using Engine;

namespace Corestone.Runtime;

/// <summary>
/// A reference to a scene object, either direct or by a path. Assets can only contain paths, which an
/// <see cref="ObjectLinkResolver"/> follows.
/// </summary>
public sealed class ObjectLink
{
    [Authored] private LinkType _type;
    [Authored] private SceneObject? _object;
    [Authored] private SceneObjectPath _path = new();

    public enum LinkType
    {
        SceneLink = 0,
        ScenePath = 1,
    }

    public LinkType Type => _type;

    public SceneObject? Object => IsObjectUsed ? _object : null;

    public bool IsObjectUsed => _type == LinkType.SceneLink;

    public SceneObjectPath? Path => IsPathUsed ? _path : null;

    public bool IsPathUsed => _type == LinkType.ScenePath;
}
