namespace Vortane.Services.DGS;

public interface IServerConfigurationProvider
{
    /// <summary>0 when none is configured.</summary>
    int Port { get; }

    int QueryPort { get; }
}
