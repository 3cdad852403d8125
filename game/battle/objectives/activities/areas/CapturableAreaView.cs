namespace Vortane.Core.Battle.Shared.Activity.CapturableArea;

/// <summary>The view of an area.</summary>
public abstract class CapturableAreaView : SceneComponent
{
    public abstract void Show();

    public abstract void Hide();
}
