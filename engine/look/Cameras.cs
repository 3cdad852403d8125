namespace Engine;

/// <summary>The cameras of a world that work right now.</summary>
public sealed class Cameras
{
    private readonly List<Camera> _all = [];

    /// <summary>The one tagged as main, or none. Ask each time: it goes with its scene.</summary>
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

    /// <summary>The main one first, the others in the order of their enabling.</summary>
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
