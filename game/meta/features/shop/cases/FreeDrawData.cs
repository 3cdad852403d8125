namespace Vortane.Meta.Features.Shop;

/// <param name="IsActive">The next draw costs nothing.</param>
/// <param name="ActivationTime">From when on.</param>
public readonly record struct FreeDrawData(bool IsActive, DateTime ActivationTime);
