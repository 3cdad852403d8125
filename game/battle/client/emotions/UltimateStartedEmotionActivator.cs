/*
 * Listens to the casts a unit starts and invokes its emotion when the cast is the ultimate, until
 * Dispose unsubscribes.
 */
namespace Vortane.Core.Battle.Client;

/// <summary>Shows an emotion when the hero uses the ultimate.</summary>
public sealed class UltimateStartedEmotionActivator : IAutoEmotionActivator
{
    private readonly UnitNetwork _unit;
    private readonly EmotionByUnitData _autoEmotionData;

    public UltimateStartedEmotionActivator(UnitNetwork unit, EmotionByUnitData autoEmotionData)
    {
        (_unit, _autoEmotionData) = (unit, autoEmotionData);
        unit.ImpactState.CastStarted.Add(OnCastStarted);
    }

    public void Dispose() => _unit.ImpactState.CastStarted.Remove(OnCastStarted);

    private void OnCastStarted(string impactId)
    {
        // CastStarted reports other impacts too, so the ids are compared; without a provider or
        // config the left side is null.
        if (_unit.Exists() && _unit.UnitNetworkState.PropertiesProvider?.Impacts.Ultimate.Config?.Id == impactId)
            _unit.Emotion.InvokeEmotion(_unit.NetId, _autoEmotionData.GetEmotion(_unit.UnitNetworkState.Id));
    }
}
