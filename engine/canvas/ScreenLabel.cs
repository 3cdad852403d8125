namespace Engine;

/// <summary>
/// A label for developers, above everything else. Its text is centred in the area. It lasts for one frame, so it has to
/// be added to <see cref="World.Labels"/> in each. Unlike elsewhere, the area is in pixels from the top left corner,
/// with y pointing down.
/// </summary>
public readonly record struct ScreenLabel(Rect Area, string Text, Color Color);
