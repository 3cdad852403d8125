/*
 * Holds the energy settings and hands them out through an accessor. By default 60 energy at 5 a
 * battle lasts for 12 battles.
 */
namespace Vortane.Core;

public sealed class EnergyConfig : ScriptableConfig
{
    [Authored] private string _currencyId = "ENERGY";
    [Authored] private int _energyForBattle = 5;
    [Authored] private int _startEnergy = 60;

    public string CurrencyId => _currencyId;
    public int EnergyForBattle => _energyForBattle;
    public int StartEnergy => _startEnergy;
}

public sealed class EnergyModel(IConfigAccessor<EnergyConfig> config)
{
    public EnergyConfig Config => config.Config;
}
