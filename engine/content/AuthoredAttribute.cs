namespace Engine;

/// <summary>
/// Marks a field that content fills, private ones too. Not nullable means that content must set it; a field
/// with a default may be left out.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class AuthoredAttribute : Attribute;
