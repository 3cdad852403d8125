namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>The levels of something that can be upgraded, from level 0 on.</summary>
public abstract class UpgradeConfig<TLevelUpgradeData> : Asset, IConfig, IUpgradeConfig<TLevelUpgradeData>, INormalised
    where TLevelUpgradeData : UpgradeLevelConfigData, IEditableUpgradeLevel
{
    [Authored] private TLevelUpgradeData[] _levels = [];

    public string Id => Name;

    public IReadOnlyList<TLevelUpgradeData> Levels
    {
        get => _levels;
        init
        {
            _levels = [.. value];
            Number();
        }
    }

    /// <summary>None for a level that the table does not have.</summary>
    public TLevelUpgradeData? GetLevelData(int level) => level >= 0 && level < _levels.Length ? _levels[level] : null;

    /// <summary>All levels between the two, including both, in any order of the arguments.</summary>
    public IEnumerable<TLevelUpgradeData> GetLevelsData(int fromLevel, int toLevel)
    {
        var last = Math.Min(Math.Max(fromLevel, toLevel), _levels.Length - 1);
        for (var level = Math.Max(Math.Min(fromLevel, toLevel), 0); level <= last; level++)
            yield return _levels[level];
    }

    void INormalised.Normalise(string address) => Number();

    private void Number()
    {
        var rank = 1;
        for (var i = 0; i < _levels.Length; i++)
        {
            if (_levels[i].IsRankUp)
                rank++;
            _levels[i].SetLevel(i);
            _levels[i].SetRank(rank);
        }
    }
}
