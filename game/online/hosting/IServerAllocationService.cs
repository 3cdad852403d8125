namespace Vortane.Services.DGS;

/// <summary>Gives a dedicated server its match.</summary>
public interface IServerAllocationService
{
    /// <summary>None where there is nobody who allocates.</summary>
    Task<IAllocationData?> AwaitAllocationAsync();
}
