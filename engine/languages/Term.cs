namespace Engine;

/// <summary>The key of a translated text. ToString returns the translation into the current language.</summary>
public readonly record struct Term(string Name)
{
    public bool IsEmpty => string.IsNullOrEmpty(Name);

    public static implicit operator Term(string name) => new(name);

    public override string ToString() => IsEmpty ? "" : World.Current.Texts.Translate(Name);
}
