namespace Vortane.Services.DGS;

public interface IServerConfigurationProvider
{
    /// <summary>0 when nobody has named one.</summary>
    int Port { get; }

    int QueryPort { get; }
}
