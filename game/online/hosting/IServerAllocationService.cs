namespace Vortane.Services.DGS;

/// <summary>Gives a dedicated server its match.</summary>
public interface IServerAllocationService
{
    /// <summary>None when there is no allocation service.</summary>
    Task<IAllocationData?> AwaitAllocationAsync();
}
