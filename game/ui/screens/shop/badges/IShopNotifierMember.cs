namespace Vortane.Core.UI.Screens.Shop;

/// <summary>A section of the shop that may have something new.</summary>
public interface IShopNotifierMember
{
    /// <summary>Whether the player has already seen everything.</summary>
    bool IsViewed { get; }
}
