namespace Engine;

/// <summary>
/// Marks a field that content fills, private ones too. Not nullable means that content must set it; a field
/// with a default may be left out.
/// </summary>
/// <param name="key">Its name in content files where that is not the field's own.</param>
[AttributeUsage(AttributeTargets.Field)]
public sealed class AuthoredAttribute(string? key = null) : Attribute
{
    public string? Key => key;
}
