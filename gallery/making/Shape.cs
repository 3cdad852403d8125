namespace Gallery.Making;

/// <summary>How far a point is outside of a shape; inside it is below zero. Pictures reach from -1 to 1, y up.</summary>
internal delegate float Shape(Vector2 at);
