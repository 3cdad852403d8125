namespace Vortane.Core.Battle;

/// <summary>An emotion for which some heroes have their own version.</summary>
public sealed class EmotionByUnitData : AutoEmotionData
{
    [Authored] private EmotionByUnit[] _emotionByUnits = [];
    private Dictionary<string, UnitEmotionConfig>? _cache;

    public IReadOnlyList<EmotionByUnit> EmotionByUnits
    {
        get => _emotionByUnits;
        init => _emotionByUnits = [.. value];
    }

    /// <summary>The hero's own version, or the common one.</summary>
    public UnitEmotionConfig GetEmotion(string unitId)
    {
        _cache ??= _emotionByUnits.ToDictionary(pair => pair.Unit, pair => pair.Emotion);
        return _cache.GetValueOrDefault(unitId, Config);
    }
}
