namespace Vortane.Core.UI;

/// <summary>One of the layouts that a panel switches between.</summary>
public abstract class UILayout : SceneComponent
{
    [Authored, Fill(From.Own)] protected UISmoothActivator SmoothActivator = null!;

    public bool IsActive => SmoothActivator.IsActive;

    public virtual void Activate() => SmoothActivator.Activate();

    public virtual void Deactivate() => SmoothActivator.Deactivate();
}
