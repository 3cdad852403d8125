namespace Engine;

/// <summary>The kinds of changes of synced dictionaries and sets.</summary>
public enum KeyedChange : byte
{
    Add,
    Set,
    Remove,
    Clear,
}
