namespace Vortane.Core.Network.Shared;

/// <summary>
/// Sends configs as their identifiers; the other side uses its own asset with that identifier. Only configs in this
/// table can be sent, so one that only other configs refer to has to be in the configuration repository too.
/// </summary>
public static class NetworkConfigSync
{
    private static readonly ConfigCodec[] Configs =
    [
        new ConfigCodec<EquipmentItemConfig>(),
        new ConfigCodec<UnitConfig>(),
        new ConfigCodec<MineConfig>(),
        new ConfigCodec<TotemConfig>(),
        new ConfigCodec<UnitEffectsAreaConfig>(),
        new ConfigCodec<RocketStrikeConfig>(),
        new ConfigCodec<RocketStrikeProjectileConfig>(),
        new ConfigCodec<ChainLightningConfig>(),
        new ConfigCodec<UnitEffectConfig>(),
        new ConfigCodec<UnitActionConfig>(),
        new ConfigCodec<UnitEmotionConfig>(),
        new ConfigCodec<CardConfig>(),
    ];

    /// <summary>Once for each world, before anything is sent.</summary>
    public static void AddCodecs(World world)
    {
        foreach (var config in Configs)
            config.Add(world);
        world.Network.Codecs.Add(ActivityConfigSynchronization.WriteActivityConfig, ActivityConfigSynchronization.ReadActivityConfig);
        // Without one of these configs, a player could not see some of the enemies.
        world.Network.Names = () =>
        [
            .. Configs.SelectMany(config => config.NamesIn(world.Container)),
            .. NamesOf<ActivityConfig>(world.Container),
            .. NamesOf<IMissionConfig>(world.Container),
        ];
    }

    /// <summary>Replaces the configs of the last battle by those of this one.</summary>
    public static void Init(Container container)
    {
        foreach (var config in Configs)
            config.Init(container);
        ActivityConfigSynchronization.Init(container.Resolve<IConfigCollection<ActivityConfig>>());
    }

    private static IEnumerable<string> NamesOf<T>(Container container) where T : IConfig =>
        container.Resolve<IConfigCollection<T>>().Select(config => $"{typeof(T).Name} {config.Id}");

    private abstract class ConfigCodec
    {
        public abstract IEnumerable<string> NamesIn(Container container);

        public abstract void Add(World world);

        public abstract void Init(Container container);
    }

    private sealed class ConfigCodec<T> : ConfigCodec where T : class, IConfig
    {
        public override IEnumerable<string> NamesIn(Container container) => NamesOf<T>(container);

        public override void Add(World world)
        {
            var known = world.Slot<Known<T>>();
            world.Network.Codecs.Add<T?>((writer, config) => writer.WriteString(config?.Id), reader => Find(known, reader.ReadString()));
        }

        public override void Init(Container container) => World.Current.Slot<Known<T>>().Configs = container.Resolve<IConfigCollection<T>>();

        private T? Find(Known<T> known, string? id)
        {
            if (id is null)
                return null;
            return known.Configs is { } configs && configs.TryGet(id, out var config) ? config
                : throw new BadDataException($"There is no {typeof(T).Name} '{id}'.");
        }
    }

    private sealed class Known<T> where T : IConfig
    {
        public IConfigCollection<T>? Configs;
    }
}
