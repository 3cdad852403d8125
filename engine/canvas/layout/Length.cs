namespace Engine;

/// <summary>
/// How wide or high an element is. Content gives a size of the theme by its name, a part of the parent such as "50%",
/// or a number of units.
/// </summary>
/// <param name="IsShare">The value is a part of the parent, 0 to 1.</param>
public readonly record struct Length(float Value, bool IsShare = false);
