namespace Vortane.Core.UI;

/// <summary>An item that fades in and out, while its neighbours move smoothly.</summary>
public interface IUIBarPanelItem : IUIPanelItem
{
    UISmoothActivator SmoothActivator { get; }
    RisingAnimationComponent RisingAnimation { get; }
}
