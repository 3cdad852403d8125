/*
 * Gives HealingService the health to raise and the identity to report.
 */
namespace Vortane.Core.Services;

public interface IHealingReceiver : INetworkIdentifiable
{
    IHealth State { get; }
}
