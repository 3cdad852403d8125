/*
 * Ties the energy timer's record to its storage key.
 */
namespace Vortane.Meta.Features.Energy;

public sealed class EnergyDataProvider(IOnlineData data) : CloudRecord<EnergyEntity>(data, "Energy");
