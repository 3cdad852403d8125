namespace Vortane.Core.Features.BotSpawn.Obsolete;

/// <summary>The bots of a wave at one level of difficulty.</summary>
public sealed class BotWaveDdaLevelConfigData : IDdaLevelSet, ICloneable<BotWaveDdaLevelConfigData>
{
    [Authored] private UnitConfig[] _botConfigs = [];

    public BotWaveDdaLevelConfigData(int ddaLevel, IEnumerable<UnitConfig> botConfigs) => (DdaLevel, _botConfigs) = (ddaLevel, [.. botConfigs]);

    private BotWaveDdaLevelConfigData() { }

    [field: Authored] public int DdaLevel { get; set; } = 1;

    /// <summary>One bot for each entry.</summary>
    public IReadOnlyList<UnitConfig> BotConfigs => _botConfigs;

    public BotWaveDdaLevelConfigData Clone() => new(DdaLevel, _botConfigs);
}
