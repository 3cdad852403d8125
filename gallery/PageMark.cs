using Engine;

namespace Gallery;

/// <summary>Marks objects of the open page, to tell them from those of the game behind it.</summary>
public sealed class PageMark : SceneComponent;
