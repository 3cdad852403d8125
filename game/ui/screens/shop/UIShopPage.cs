namespace Vortane.Core.UI.Screens.Shop;

/// <summary>One section of the shop.</summary>
public abstract class UIShopPage : SceneComponent
{
    /// <summary>Creates the cards and subscribes to the events of the offers.</summary>
    public virtual void Init()
    {
    }

    /// <summary>Ends the page. It has to remove its subscriptions, because the shop's services outlive its screen.</summary>
    public virtual void Dispose()
    {
    }
}
