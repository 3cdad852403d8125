/*
 * Invokes an emotion each time the unit's energy is reported as filled, with no cooldown, until
 * Dispose unsubscribes.
 */
namespace Vortane.Core.Battle.Client;

/// <summary>Shows an emotion when the hero's ultimate is ready.</summary>
public sealed class UltimateChargedEmotionActivator : IAutoEmotionActivator
{
    private readonly UnitNetwork _unit;
    private readonly EmotionByUnitData _autoEmotionData;

    public UltimateChargedEmotionActivator(UnitNetwork unit, EmotionByUnitData autoEmotionData)
    {
        (_unit, _autoEmotionData) = (unit, autoEmotionData);
        unit.UnitNetworkState.EnergyFilled += OnEnergyFilled;
    }

    public void Dispose() => _unit.UnitNetworkState.EnergyFilled -= OnEnergyFilled;

    /// <summary>
    /// The emotion is looked up by the unit's Id at each event, not once at construction.
    /// </summary>
    private void OnEnergyFilled() => _unit.Emotion.InvokeEmotion(_unit.NetId, _autoEmotionData.GetEmotion(_unit.UnitNetworkState.Id));
}
