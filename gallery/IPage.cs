using Engine;

namespace Gallery;

/// <summary>One page of the gallery. It needs no window, so tests can open it, too.</summary>
public interface IPage
{
    string Title { get; }

    /// <param name="stage">The parent for all objects in the scene; it is removed with the page.</param>
    /// <param name="screen">The parent for the interface, as large as the screen.</param>
    void Show(SceneObject stage, UiRect screen);
}
