using Engine;

namespace Gallery;

/// <summary>Belongs to the page that is open, and not to the game behind it.</summary>
public sealed class PageMark : SceneComponent;
