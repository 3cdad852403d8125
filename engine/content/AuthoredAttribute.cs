namespace Engine;

/// <summary>
/// Marks a field, public or private, that content fills. If its type isn't nullable and it has no default, content must
/// set it.
/// </summary>
/// <param name="key">Its name in content files, if that differs from the field's name.</param>
[AttributeUsage(AttributeTargets.Field)]
public sealed class AuthoredAttribute(string? key = null) : Attribute
{
    public string? Key => key;
}
