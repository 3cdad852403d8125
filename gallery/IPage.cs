using Engine;

namespace Gallery;

/// <summary>One page of the gallery. It needs no window, so a test can open it too.</summary>
public interface IPage
{
    string Title { get; }

    /// <param name="stage">Put everything of the scene below this object: it goes with the page.</param>
    /// <param name="screen">The whole screen, for what belongs to the interface.</param>
    void Show(SceneObject stage, UiRect screen);
}
