/*
 * Checks how configs named in an asset list get into the repository and how they are then found by
 * type or id. Files stands in for the content on disk, and the constructor builds a World on it,
 * binds the loaded Preferences, which name the repository asset, and installs the definitions.
 * Most lookups need Boot first, since it runs InitializeAsync; the collections are then resolved
 * from the container. The private config classes give one small hierarchy with a base class, a
 * derived class and an interface.
 */
namespace Vortane.Infrastructure.Tests;

public sealed class ConfigRepositoryTests : IDisposable
{
    /// <summary>
    /// Shared by the tests, while each test gets its own World and Content over it.
    /// </summary>
    private static readonly ContentTexts Files = new()
    {
        ["preferences.json"] = """{ "type": "Preferences", "networkMode": "mode", "configRepository": "configs" }""",
        ["mode.json"] = """{ "type": "NetworkMode", "environment": "test" }""",
        ["configs.json"] = """{ "type": "ConfigsRepositoryAsset", "configs": ["units/scout", "units/boss", "weapons/rifle"] }""",
        ["starters.json"] = """{ "type": "AssetLabel", "assets": ["weapons/rifle", "units/scout"] }""",
        ["units/boss.json"] = """{ "type": "BossConfig", "id": "boss" }""",
        ["units/scout.json"] = """{ "type": "SoldierConfig", "id": "scout" }""",
        ["weapons/rifle.json"] = """{ "type": "WeaponConfig", "id": "rifle" }""",
    };

    private readonly World _world;

    public ConfigRepositoryTests()
    {
        // The second assembly is this test's own. The "type" names in the JSON, such as
        // "BossConfig", refer to classes declared here.
        _world = new World(new WorldSettings { Content = new Content([Files], typeof(Preferences).Assembly, GetType().Assembly) });
        _world.Container.Bind<Preferences>().ToInstance(_world.Content.LoadNow<Preferences>("preferences"));
        _world.Container.Install<DefinitionsInstaller>();
    }

    public void Dispose() => _world.Dispose();

    [Fact]
    public async Task ConfigsAreFoundByEachOfTheirTypesInListedOrder()
    {
        await Boot();
        // BossConfig derives from SoldierConfig, so boss is found under both types.
        Assert.Equal(["scout", "boss"], Ids<SoldierConfig>());
        Assert.Equal(["boss"], Ids<BossConfig>());
        Assert.Equal(["scout", "boss", "rifle"], Ids<ScriptableConfig>());
        Assert.Equal(["scout", "boss", "rifle"], Ids<IConfig>());
        Assert.Equal(["rifle"], Ids<IArmament>());
        // With two soldiers to choose from, the accessor gives the first one listed.
        Assert.Equal("scout", _world.Container.Resolve<IConfigAccessor<SoldierConfig>>().Config.Id);
        Assert.Same(_world.Content.LoadNow<SoldierConfig>("units/boss"), _world.Container.Resolve<IConfigCollection<SoldierConfig>>()["boss"]);
    }

    [Fact]
    public void ConfigsAskedForBeforeTheBootAreAnError()
    {
        var failure = Assert.Throws<InvalidOperationException>(() => _world.Container.Resolve<IConfigCollection<WeaponConfig>>());
        Assert.Contains("WeaponConfig", failure.Message);
    }

    [Fact]
    public async Task SecondBootAddsNothing()
    {
        await Boot();
        await Boot();
        Assert.Equal(["scout", "boss"], Ids<SoldierConfig>());
    }

    [Fact]
    public async Task SharedIdentifierFailsOnlyWhereBothAreAskedFor()
    {
        await Boot();
        var repository = _world.Container.Resolve<IConfigRepository>();
        repository.Add(new WeaponConfig { Id = "scout" });
        // The weapon "scout" and the soldier "scout" meet only in a type that covers both. Asking
        // for WeaponConfig still works and gives rifle and the new one.
        Assert.Contains("units/scout", Assert.Throws<ArgumentException>(() => repository.GetByType<ScriptableConfig>()).Message);
        Assert.Equal(2, repository.GetByType<WeaponConfig>().Count);
    }

    [Fact]
    public async Task LabelGivesItsConfigs()
    {
        var loaded = new List<string>();
        await _world.Run(() => AssetConfigLoader.LoadConfigsAsync("starters", config => loaded.Add(config.Id)));
        // The label's own order counts, not that of the repository, and no Boot is needed.
        Assert.Equal(["rifle", "scout"], loaded);
    }

    [Fact]
    public void GeneratedIdentifiersBeginWithTheType()
    {
        // The 36 characters are the length of a GUID written with hyphens.
        Assert.Matches("^SoldierConfig_[0-9a-f-]{36}$", ConfigIdGenerator.GenerateId<SoldierConfig>());
        Assert.StartsWith("Config_", ConfigIdGenerator.GenerateId());
    }

    private Task Boot() => _world.Run(() => _world.Container.Resolve<IConfigRepository>().InitializeAsync());

    private IEnumerable<string> Ids<T>() where T : IConfig => _world.Container.Resolve<IConfigCollection<T>>().Select(config => config.Id);

    private interface IArmament : IConfig;

    private class SoldierConfig : ScriptableConfig;

    private sealed class BossConfig : SoldierConfig;

    private sealed class WeaponConfig : ScriptableConfig, IArmament;
}
