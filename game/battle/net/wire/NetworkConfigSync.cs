namespace Vortane.Core.Network.Shared;

/// <summary>
/// Lets configs travel as their identifiers; the other side takes its own asset of that name. This table has all that
/// travel, so one that is only referred to by others has to stand in the configuration repository too.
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
        // A player without one of these would fight what he does not see.
        world.Network.Names = () =>
        [
            .. Configs.SelectMany(config => config.NamesIn(world.Container)),
            .. NamesOf<ActivityConfig>(world.Container),
            .. NamesOf<IMissionConfig>(world.Container),
        ];
    }

    /// <summary>Takes the configs that a battle knows, in place of those of the last one.</summary>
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
