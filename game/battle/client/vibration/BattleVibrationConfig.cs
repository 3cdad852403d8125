/*
 * Looks up the vibration for a battle event in authored lists, with one overload for each event
 * type. A lookup without a match gives false and null, on which BattleVibrationMediator does
 * nothing.
 */
namespace Vortane.Core.Battle.Client.Vibration;

/// <summary>The vibrations of a battle. In each list, the first matching entry is used.</summary>
public sealed class BattleVibrationConfig : Asset, IConfig, IEventVibrationStorage<IncomingDamageEvent>, IEventVibrationStorage<OutcomingDamageEvent>,
    IEventVibrationStorage<ImpactCastStartedEvent>, IEventVibrationStorage<InputButtonClickedEvent>
{
    [Authored("incomingDamage")] private List<IncomingDamageVibration> _idvConfigs = [];
    [Authored("outcomingDamage")] private List<OutcomingDamageVibration> _odvConfigs = [];
    [Authored("impactCastStarted")] private List<UltimateAppliedVibration> _icsConfigs = [];
    [Authored("buttonClicked")] private List<ButtonClickVibration> _ibcConfigs = [];

    public string Id => Name;

    public bool TryGetVibrationParameters(IncomingDamageEvent occurred, [NotNullWhen(true)] out VibrationParameters? parameters)
    {
        // The order of entries decides: with minimums of 10 and then 50 for one damage type, a
        // damage of 60 takes the entry for 10. Larger minimums must come first to be reached.
        parameters = _idvConfigs.Find(rule => rule.Type == occurred.Type && rule.MinDamageTreshold <= occurred.DamageValue)?.Parameters;
        return parameters is not null;
    }

    public bool TryGetVibrationParameters(OutcomingDamageEvent occurred, [NotNullWhen(true)] out VibrationParameters? parameters)
    {
        parameters = _odvConfigs.Find(rule => rule.Weapon.Id == occurred.Weapon.Id)?.Parameters;
        return parameters is not null;
    }

    public bool TryGetVibrationParameters(ImpactCastStartedEvent occurred, [NotNullWhen(true)] out VibrationParameters? parameters)
    {
        parameters = _icsConfigs.Find(rule => rule.Impact.Id == occurred.ImpactId)?.Parameters;
        return parameters is not null;
    }

    public bool TryGetVibrationParameters(InputButtonClickedEvent occurred, [NotNullWhen(true)] out VibrationParameters? parameters)
    {
        // A click carries no data to match, so the first entry serves every button and later ones
        // are not read.
        parameters = _ibcConfigs.FirstOrDefault()?.Parameters;
        return parameters is not null;
    }
}
