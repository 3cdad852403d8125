namespace Engine;

/// <summary>The name of a text. As text it is its translation into the language of the moment.</summary>
public readonly record struct Term(string Name)
{
    public bool IsEmpty => string.IsNullOrEmpty(Name);

    public static implicit operator Term(string name) => new(name);

    public override string ToString() => IsEmpty ? "" : World.Current.Texts.Translate(Name);
}
