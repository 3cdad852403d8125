namespace Vortane.Core.UI.Screens.Shop;

/// <summary>A section of the shop that may have something new.</summary>
public interface IShopNotifierMember
{
    /// <summary>There is nothing new for the player.</summary>
    bool IsViewed { get; }
}
