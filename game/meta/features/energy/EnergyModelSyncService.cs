/*
 * Saves the timer's state and start time; the energy amount is not part of it.
 */
namespace Vortane.Meta.Features.Energy;

public sealed class EnergyModelSyncService(EnergyModel model, EnergyDataProvider provider)
    : ModelSyncService(model, () => provider.SaveAsync(new EnergyEntity { IsTimerActive = model.IsTimerActive, LastRechargeTimestamp = model.LastRecoveryTimestamp }));
