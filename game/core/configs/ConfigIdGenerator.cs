namespace Vortane.Infrastructure;

/// <summary>Makes identifiers for new configs in an editor; the game itself only reads them.</summary>
public static class ConfigIdGenerator
{
    public static string GenerateId(Type type)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(type);
        return CreateId(type.Name);
    }

    public static string GenerateId<T>() => GenerateId(typeof(T));

    public static string GenerateId() => CreateId("Config");

    private static string CreateId(string configName) => $"{configName}_{Guid.NewGuid()}";
}
