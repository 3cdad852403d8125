/*
 * Checks the shipped content as data: that it loads, that its texts match across languages, and
 * that screens, missions and abilities find what they refer to. Most tests walk through the
 * addresses of GameContent.All, pick out the offending entries and put them all into one message,
 * so a single run shows everything there is to mend. Objects are looked at as templates, and only
 * the test of the pools needs a battle with its services.
 */
namespace Vortane.Tests;

public sealed class ContentTests
{
    [Fact]
    public void EverythingCanBeRead()
    {
        var errors = GameContent.OpenWithDifficulty().Check();
        Assert.True(errors.Count == 0, string.Join("\n", errors));
    }

    [Fact]
    public void EveryTextIsThereInEveryLanguage()
    {
        var languages = GameContent.All.LoadNow<TextSource>("texts").Languages;
        // Gathers the keys of all tables of a language into one set, so a text may be in
        // differently named tables. Any code but "de" reads the English folder.
        var terms = languages.Select(language => GameContent.All.Addresses.Where(address => address.StartsWith($"texts/{(language.Code == "de" ? "german" : "english")}/"))
            .SelectMany(address => GameContent.All.LoadNow<TextTable>(address).Texts.Keys).ToHashSet()).ToList();
        // Joins both differences, because Except looks one way: a key missing in either language
        // shows up.
        Assert.Empty(terms[0].Except(terms[1]).Concat(terms[1].Except(terms[0])));
    }

    /// <summary>A button that costs something gives the player time to read its price. Of several prices side by side one has to name the button.</summary>
    [Fact]
    public void EveryPriceHasAButton()
    {
        // Inactive objects are searched too, since parts of a screen may be hidden in its
        // template. A price passes if any price label below the same parent names a button, itself
        // included. Addresses that hold something other than a SceneObject are skipped.
        var forgotten =
            from address in GameContent.All.Addresses
            where address.StartsWith("screens/", StringComparison.Ordinal)
            let screen = GameContent.All.LoadNow<object>(address) as SceneObject
            where screen is not null
            from price in screen.GetAllBelow<CurrencyLabel>(inactive: true)
            where !price.SceneObject.Parent!.GetAllBelow<CurrencyLabel>(inactive: true).Exists(one => one.Buttons.Count > 0)
            select $"{address}: {price} is on no button, and its 'buttons' are empty.";
        Assert.True(!forgotten.Any(), string.Join("\n", forgotten));
    }

    /// <summary>Only rewards are silent: they use the same movement, but a press on them does nothing.</summary>
    [Fact]
    public void WhatMovesUnderAPressIsHeard()
    {
        // Looks for both exceptions on the very object that carries the ButtonScaler; a sound on
        // its parent or child does not count.
        var silent =
            from address in GameContent.All.Addresses
            where address.StartsWith("widgets/", StringComparison.Ordinal) || address.StartsWith("screens/", StringComparison.Ordinal)
            let template = GameContent.All.LoadNow<object>(address) as SceneObject
            where template is not null
            from button in template.GetAllBelow<ButtonScaler>(inactive: true)
            where button.Get<AudioFXOnPointerDown>() is null && button.Get<UIGenericCard>() is null
            select $"{address}: {button} has no AudioFXOnPointerDown.";
        Assert.True(!silent.Any(), string.Join("\n", silent));
    }

    /// <summary>A battle goes on without a gate that is missing, but all robots come through the others.</summary>
    [Fact]
    public async Task EveryPlaceHasTheGatesOfItsWaves()
    {
        var missions = await GameContent.All.LoadLabel<MissionConfig>("configs/missions/*");
        // Gates from all scenes of a mission go into one set, so a gate may be in any of them. The
        // index in the message counts from 0, like the array in the JSON. A mission whose mode is
        // not a SurvivalModeConfig makes the cast throw.
        var missing =
            from mission in missions
            let places = mission.Scenes.Select(scene => GameContent.All.LoadNow<SceneAsset>(scene.Scene.Address)).ToArray()
            let gates = places.SelectMany(place => place.Roots).SelectMany(root => root.GetAllBelow<SurvivalWaveSpawner>(inactive: true)).Select(gate => gate.Id).ToHashSet()
            from wave in ((SurvivalModeConfig)mission.BattleMode).Waves.Index()
            from gate in wave.Item.Spawners
            where !gates.Contains(gate)
            select $"{mission.BattleMode}.json waves[{wave.Index}].spawners: {string.Join(", ", places.AsEnumerable())} has no gate '{gate}', only {string.Join(", ", gates)}.";
        Assert.True(!missing.Any(), string.Join("\n", missing));
    }

    /// <summary>
    /// Abilities take the objects that they create from pools, which have files of their own: without its pool, a cast
    /// fails.
    /// </summary>
    [Fact]
    public void WhatAbilitiesMakeHasAPool()
    {
        using var battle = new TestBattle();
        // Shared by all calls of Look, so that one failure lists the missing pools of every kind.
        var missing = new List<string>();
        Look<Mine>(Configs<MineConfig>().Select(config => (config.Id, config.Template)));
        Look<Totem>(Configs<TotemConfig>().Select(config => (config.Id, config.Template)));
        Look<UnitEffectsArea>(Configs<UnitEffectsAreaConfig>().Select(config => (config.Id, config.Template)));
        Look<ChainLightning>(Configs<ChainLightningConfig>().Select(config => (config.Id, config.Template)));
        Look<RocketStrike>(Configs<RocketStrikeConfig>().Select(config => (config.Id, config.Template)));
        Look<RocketStrikeProjectile>(Configs<RocketStrikeProjectileConfig>().Select(config => (config.Id, config.Template)));
        // Traps are found through the effects of abilities, not through configs of their own.
        // Effects that generate nothing, or something without a Trap, give null and drop out; the
        // address stands in for the id.
        Look<Trap>(
            from address in GameContent.All.Addresses
            where address.StartsWith("configs/abilities/", StringComparison.Ordinal)
            from effect in GameContent.All.LoadNow<ImpactConfig>(address).Effects
            from affect in effect.AffectData
            let trap = (affect.GeneratedObject as SceneObject)?.Get<Trap>()
            where trap is not null
            select (address, trap));
        Assert.True(missing.Count == 0, string.Join("\n", missing));

        IEnumerable<T> Configs<T>() where T : class, IConfig => battle.Services.Resolve<IConfigCollection<T>>();

        // The type decides which repository is asked, so a template has to be in a pool of its own
        // component type.
        void Look<T>(IEnumerable<(string Id, T Template)> made) where T : NetComponent
        {
            var pools = battle.Services.Resolve<IReadOnlyPoolRepository<uint, T>>();
            // Pools are keyed by the asset id of the template. For the message, the address is
            // found again by searching for the one that yields this id. AddRange runs the query at
            // once, while the battle is still there.
            missing.AddRange(
                from one in made
                let id = one.Template.NetObject.AssetId
                where !pools.Contains(id)
                select $"{one.Id}: no file in content/battle/pools/ has a pool with \"templateSource\": \"{GameContent.All.Addresses.First(address => NetObject.AssetIdOf(address) == id)}\".");
        }
    }
}
