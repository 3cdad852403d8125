/*
 * Gives CaptureUnitService the flag to change and the identifier to log.
 */
namespace Vortane.Core.Services;

public interface ICaptured : INetworkIdentifiable
{
    ICapturedState State { get; }
}
