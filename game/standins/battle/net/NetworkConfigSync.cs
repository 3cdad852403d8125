namespace Vortane.Core;

/// <summary>Lets configs travel as their identifiers, looked up in the collections that the battle hands in.</summary>
public static class NetworkConfigSync
{
    /// <summary>Once for each world, before anything is sent.</summary>
    public static void AddCodecs(World world)
    {
        Add<EquipmentItemConfig>(world);
        Add<UnitConfig>(world);
    }

    public static void Init(IConfigCollection<EquipmentItemConfig> equipments, IConfigCollection<UnitConfig> units)
    {
        World.Current.Slot<Known<EquipmentItemConfig>>().Configs = equipments;
        World.Current.Slot<Known<UnitConfig>>().Configs = units;
    }

    private static void Add<T>(World world) where T : class, IConfig => world.Network.Codecs.Add<T?>(
        (writer, config) => writer.Write<string?>(config?.Id),
        reader => reader.Read<string?>() is not { } id ? null
            : world.Slot<Known<T>>().Configs is { } configs && configs.TryGet(id, out var config) ? config
            : throw new BadDataException($"There is no {typeof(T).Name} '{id}'."));

    private sealed class Known<T> where T : IConfig
    {
        public IConfigCollection<T>? Configs;
    }
}
