namespace Vortane.Core.UI.Screens.Shop;

/// <summary>One shelf of the shop.</summary>
public abstract class UIShopPage : SceneComponent
{
    /// <summary>Makes the cards and follows the offers.</summary>
    public virtual void Init()
    {
    }

    /// <summary>Lets go of the offers. The shop's services outlive its screen.</summary>
    public virtual void Dispose()
    {
    }
}
