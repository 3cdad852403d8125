namespace Vortane.Meta.Features.Shop;

/// <param name="IsActive">Whether the next draw costs nothing.</param>
/// <param name="ActivationTime">When the next free draw is available.</param>
public readonly record struct FreeDrawData(bool IsActive, DateTime ActivationTime);
