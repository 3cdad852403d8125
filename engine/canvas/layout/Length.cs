namespace Engine;

/// <summary>
/// The width or height of an element. In content it is the name of a size in the theme, a part of the parent such as
/// "50%", or a number of units.
/// </summary>
/// <param name="IsShare">The value is a part of the parent, 0 to 1.</param>
public readonly record struct Length(float Value, bool IsShare = false);
