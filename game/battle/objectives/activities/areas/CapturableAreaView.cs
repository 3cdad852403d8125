namespace Vortane.Core.Battle.Shared.Activity.CapturableArea;

/// <summary>How an area looks.</summary>
public abstract class CapturableAreaView : SceneComponent
{
    public abstract void Show();

    public abstract void Hide();
}
