namespace Engine;

/// <summary>The working cameras of a world.</summary>
public sealed class Cameras
{
    private readonly List<Camera> _all = [];

    /// <summary>
    /// The camera with the tag for the main one, or null. Don't store it, because it is removed with its scene.
    /// </summary>
    public Camera? Main
    {
        get
        {
            foreach (var camera in _all)
            {
                if (camera.SceneObject.Tag == Camera.MainTag)
                    return camera;
            }

            return null;
        }
    }

    public Camera? Current => Main;

    /// <summary>The main camera first, then the others in the order in which they were enabled.</summary>
    public IReadOnlyList<Camera> All
    {
        get
        {
            if (Main is { } main && _all[0] != main)
            {
                _all.Remove(main);
                _all.Insert(0, main);
            }

            return _all;
        }
    }

    internal void Add(Camera camera) => _all.Add(camera);

    internal void Remove(Camera camera) => _all.Remove(camera);
}
