namespace Vortane.Core.Network.Server;

/// <summary>
/// Fills the places that no player takes with bots. Their classes are mixed as evenly as possible, and they have the
/// players' average levels and equipment.
/// </summary>
public sealed class AllyBotsSpawnController
{
    private readonly IBotSpawnFacade _botSpawnFacade;
    private readonly INameGenerator _nameGenerator;

    /// <summary>By player identifier, in the order in which players are expected; null for those who have not joined.</summary>
    private readonly OrderedDictionary<string, PlayerData?> _playersData = [];

    /// <summary>Places without an expected player that are still free.</summary>
    private int _openPlaces;

    public AllyBotsSpawnController(IBotSpawnFacade botSpawnFacade, IReadOnlyList<MatchPlayer> matchPlayers, INameGenerator nameGenerator)
    {
        _botSpawnFacade = botSpawnFacade;
        _nameGenerator = nameGenerator;
        foreach (var player in matchPlayers)
        {
            if (player.Id is { } id)
                _playersData[id] = null;
            else
                _openPlaces++;
        }
    }

    private IEnumerable<PlayerData> JoinedPlayers => _playersData.Values.OfType<PlayerData>();

    private int ExpectedPlayers => _playersData.Count + _openPlaces;

    /// <summary>Stores what a player has brought. Players who were not expected are ignored.</summary>
    public void OnPlayerConnected(LobbyMemberDto data)
    {
        if (!_playersData.ContainsKey(data.Player.Id))
        {
            if (_openPlaces == 0)
                return;
            _openPlaces--;
        }

        var items = data.Hero.Equipments.Select(item => new PlayerEquipmentData(item.Config, item.Rarity)).ToList();
        var slotLevels = new OrderedDictionary<EquipmentType, int>();
        foreach (var slot in data.Hero.EquipmentSlotLevels)
            slotLevels[slot.Type] = slot.Level;
        _playersData[data.Player.Id] = new PlayerData(
            data.Hero.Config,
            data.Hero.Level,
            new PlayerGearData(slotLevels, items.Find(IsRangeWeapon), items.FindAll(item => !IsRangeWeapon(item))));

        static bool IsRangeWeapon(PlayerEquipmentData item) => item.Config is RangeWeaponConfig;
    }

    /// <summary>Frees the place of a player who has left before the battle: somebody else may come instead.</summary>
    public void OnPlayerDisconnected(string playerId)
    {
        if (_playersData.Remove(playerId))
            _openPlaces++;
    }

    /// <summary>Call it once in a battle, when the players have had time to join.</summary>
    public void Spawn(IMissionConfig missionConfig)
    {
        var free = missionConfig.PlayersLimit - ExpectedPlayers;
        if (free < 1 || missionConfig.AllyBotsRoster is not { } roster)
            return;
        var counts = Enum.GetValues<HeroClass>().ToDictionary(heroClass => heroClass, _ => 0);
        foreach (var player in JoinedPlayers)
            counts[ClassOf(player.Unit)]++;
        // Grouping keeps the order of the classes and the order within each class.
        var candidates = roster.Objects.Where(config => config.Hero.Exists()).GroupBy(ClassOf).Select(group => (Class: group.Key, Configs: new Queue<UnitConfig>(group))).ToList();
        var slotLevels = AverageSlotLevels();
        for (; free > 0 && candidates.Count > 0; free--)
        {
            var rarest = candidates[^1];
            for (var i = candidates.Count - 2; i >= 0; i--)
            {
                if (counts[candidates[i].Class] < counts[rarest.Class])
                    rarest = candidates[i];
            }

            SpawnBot(rarest.Configs.Dequeue(), roster.RangeWeaponConfigs, slotLevels);
            counts[rarest.Class]++;
            if (rarest.Configs.Count == 0)
                candidates.Remove(rarest);
        }
    }

    private static HeroClass ClassOf(UnitConfig config) => config.Hero?.Class ?? HeroClass.None;

    /// <summary>Expected players who have not joined are counted with level 0.</summary>
    private OrderedDictionary<EquipmentType, int> AverageSlotLevels()
    {
        var levels = new OrderedDictionary<EquipmentType, int>();
        foreach (var player in JoinedPlayers)
        {
            foreach (var (type, level) in player.Gear.EquipmentSlotLevels)
                levels[type] = levels.GetValueOrDefault(type) + level;
        }

        foreach (var type in levels.Keys.ToArray())
            levels[type] /= ExpectedPlayers;
        return levels;
    }

    private int LevelOf(UnitConfig config) => config.UpgradeTable is { } table && ExpectedPlayers > 0
        ? Math.Min(JoinedPlayers.Sum(player => player.UnitLevel) / ExpectedPlayers, table.Levels.Count - 1)
        : 0;

    private void SpawnBot(UnitConfig config, IReadOnlyList<RangeWeaponConfig> rangeWeapons, OrderedDictionary<EquipmentType, int> slotLevels)
    {
        var equipments = new List<EquipmentDto>();
        foreach (var type in Enum.GetValues<EquipmentType>())
        {
            if (type != EquipmentType.RangeWeapon && FindWorn(type, config) is { } item)
                equipments.Add(new EquipmentDto(item.Config, item.Rarity, slotLevels.GetValueOrDefault(type)));
        }

        if (rangeWeapons.Where(weapon => Fits(weapon, config)).ToList().GetRandom() is { } chosen)
            equipments.Add(new EquipmentDto(chosen, chosen.Rarity, slotLevels.GetValueOrDefault(EquipmentType.RangeWeapon)));
        _botSpawnFacade.SpawnAllyBot(
            _nameGenerator.Generate(),
            new HeroDto(config, LevelOf(config), [.. equipments], [.. slotLevels.Select(slot => new EquipmentSlotDto(slot.Key, slot.Value))]));
    }

    /// <summary>The first item of any player's in that slot that the bot could wear too.</summary>
    private PlayerEquipmentData? FindWorn(EquipmentType type, UnitConfig config) =>
        JoinedPlayers.SelectMany(player => player.Gear.Equipments).FirstOrDefault(item => item.Config.Type == type && Fits(item.Config, config));

    private static bool Fits(EquipmentItemConfig item, UnitConfig config) => !item.IsClassItem || item.HeroClass == ClassOf(config);

    private sealed record PlayerData(UnitConfig Unit, int UnitLevel, PlayerGearData Gear);

    private sealed record PlayerGearData(
        OrderedDictionary<EquipmentType, int> EquipmentSlotLevels, PlayerEquipmentData? RangeWeapon, IReadOnlyList<PlayerEquipmentData> Equipments);

    private sealed record PlayerEquipmentData(EquipmentItemConfig Config, EntityRarity Rarity);
}
