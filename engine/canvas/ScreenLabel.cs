namespace Engine;

/// <summary>
/// A label for developers, over everything else, its text in the middle of the area. It lasts for one frame: to
/// keep it, add it to <see cref="World.Labels"/> in each. The area is in pixels and, unlike all others, counted
/// from the top left, y down.
/// </summary>
public readonly record struct ScreenLabel(Rect Area, string Text, Color Color);
