namespace Vortane.Core.UI;

/// <summary>An item that fades in and out, and makes its neighbours give way smoothly.</summary>
public interface IUIBarPanelItem : IUIPanelItem
{
    UISmoothActivator SmoothActivator { get; }
    RisingAnimationComponent RisingAnimation { get; }
}
