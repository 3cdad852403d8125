using Engine;

namespace Corestone.Runtime;

/// <summary>Names of scene objects from parent to child, such as "Body/Arm".</summary>
public sealed class SceneObjectPath
{
    public const char Divider = '/';

    [Authored] private PathType _type;
    [Authored] private string _path = "";

    public enum PathType
    {
        /// <summary>Starts at an active object with the first name, in any loaded scene.</summary>
        Absolute = 0,

        /// <summary>Starts at the object that the <see cref="ObjectLinkResolver"/> was created for.</summary>
        Relative = 1,
    }

    public PathType Type => _type;

    public string Path => _path;
}
