namespace Vortane.Core.Battle;

/// <summary>The emotions that a player can choose from, in the order of the panel, and those that appear by themselves.</summary>
public sealed class UnitEmotionRoster : Asset
{
    [Authored] private UnitEmotionConfig[] _emotionConfigs = [];

    [field: Authored] public AutoEmotionRoster AutoEmotionRoster { get; init; } = null!;

    public IReadOnlyList<UnitEmotionConfig> EmotionConfigs
    {
        get => _emotionConfigs;
        init => _emotionConfigs = [.. value];
    }

    public bool TryGet(int index, [NotNullWhen(true)] out UnitEmotionConfig? emotion)
    {
        emotion = index >= 0 && index < _emotionConfigs.Length ? _emotionConfigs[index] : null;
        return emotion is not null;
    }
}
