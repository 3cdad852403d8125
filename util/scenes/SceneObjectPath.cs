using Engine;

namespace Corestone.Runtime;

/// <summary>Names of scene objects, each below the one before: "Body/Arm".</summary>
public sealed class SceneObjectPath
{
    public const char Divider = '/';

    [Authored] private PathType _type;
    [Authored] private string _path = "";

    public enum PathType
    {
        /// <summary>The first name is that of any active object in the loaded scenes.</summary>
        Absolute = 0,

        /// <summary>From the object that is meant.</summary>
        Relative = 1,
    }

    public PathType Type => _type;

    public string Path => _path;
}
