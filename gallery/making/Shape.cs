namespace Gallery.Making;

/// <summary>A shape, given by the distance of any point from it; negative inside. Pictures reach from -1 to 1, y up.</summary>
internal delegate float Shape(Vector2 at);
