namespace Engine;

/// <summary>A value stored by a service. Read it as the type with which it was written.</summary>
public readonly record struct StoredJson(string Text)
{
    public T? As<T>() => Json.Read<T>(Text);
}
