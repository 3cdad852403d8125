namespace Vortane.Core.UI;

/// <summary>One emotion to choose.</summary>
public sealed class UIPlayerEmotionButton : SceneComponent
{
    /// <summary>The index among the emotions that heroes can show.</summary>
    [Authored] private int _index;

    [Authored] private SceneObject _activeSelection = null!;

    public int Index => _index;

    public void SetSelected(bool selected) => _activeSelection.Active = selected;

    /// <param name="position">On the screen.</param>
    public bool CheckPointer(Vector2 position) => Transform is UiRect rect && rect.Rect.Contains(rect.ToLocal(position));
}
