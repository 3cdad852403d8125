/*
 * Answers each request with a finished task that holds null, so the caller never waits.
 */
namespace Vortane.Infrastructure.Services.DGSServices;

/// <summary>Never provides a match.</summary>
public sealed class FakeServerAllocationService : IServerAllocationService
{
    public Task<IAllocationData?> AwaitAllocationAsync() => Task.FromResult<IAllocationData?>(null);
}
