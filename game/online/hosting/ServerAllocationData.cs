namespace Vortane.Infrastructure.Services.DGSServices;

/// <inheritdoc/>
public sealed record ServerAllocationData(IMissionConfig Mission, IReadOnlyList<MatchPlayer> Players) : IAllocationData;
