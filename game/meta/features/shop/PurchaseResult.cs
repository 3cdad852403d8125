namespace Vortane.Meta.Features.Shop;

/// <summary>The result of a purchase: what was granted, or why nothing was.</summary>
public readonly record struct PurchaseResult
{
    private PurchaseResult(PurchaseError? error, IReadOnlyList<EntityQuantity<IRewardable>>? rewards) => (Error, Rewards) = (error, rewards);

    [MemberNotNullWhen(true, nameof(Rewards))]
    public bool Success => Error is null;

    public PurchaseError? Error { get; }

    public IReadOnlyList<EntityQuantity<IRewardable>>? Rewards { get; }

    public static PurchaseResult FromSuccess(IReadOnlyList<EntityQuantity<IRewardable>> rewards) => new(null, rewards);

    public static PurchaseResult FromError(PurchaseError error) => new(error, null);
}

public enum PurchaseError : byte
{
    /// <summary>There was no advertisement, or it was not watched to its end.</summary>
    Advertising = 0,
}

/// <summary>How an offer is paid.</summary>
public enum PurchaseMethod : byte
{
    Advertising = 0,
    Currency = 2,
}
