/*
 * Marks a healer, of which HealingService reads only the network identity.
 */
namespace Vortane.Core.Services;

public interface IHealingCaster : INetworkIdentifiable;
