namespace Engine.Tests;

/// <summary>Fills authored fields by their content keys, for tests that need an asset but no file.</summary>
internal static class Authored
{
    public static T New<T>(params (string Key, object? Value)[] values) where T : class => (T)Fill(AuthoredType.Of(typeof(T)).New(), values);

    public static T Fill<T>(T owner, params (string Key, object? Value)[] values) where T : class
    {
        foreach (var (key, value) in values)
            AuthoredType.Of(owner.GetType()).Fields.Single(field => field.Key == key).Set(owner, value);
        return owner;
    }
}
