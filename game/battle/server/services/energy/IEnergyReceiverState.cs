/*
 * Lets a service read and change energy and see whether it is full.
 */
namespace Vortane.Core.Services;

public interface IEnergyReceiverState
{
    float Energy { get; set; }
    bool IsEnergyFull { get; }
}
