namespace Vortane.Core.UI.Screens.Shop;

/// <summary>One section of the shop.</summary>
public abstract class UIShopPage : SceneComponent
{
    /// <summary>Makes the cards and follows the offers.</summary>
    public virtual void Init()
    {
    }

    /// <summary>Releases the offers, because the shop's services outlive its screen.</summary>
    public virtual void Dispose()
    {
    }
}
