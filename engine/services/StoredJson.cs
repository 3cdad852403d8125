namespace Engine;

/// <summary>A value as a service keeps it, to be read as the type that it was written from.</summary>
public readonly record struct StoredJson(string Text)
{
    public T? As<T>() => Json.Read<T>(Text);
}
