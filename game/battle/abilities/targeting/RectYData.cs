namespace Vortane.Core.Battle.Server.Impact.Effect;

/// <summary>A rectangle on the ground to search in, 5 metres up and down.</summary>
/// <param name="Size">Across and along.</param>
/// <param name="Position">Its centre.</param>
public readonly record struct RectYData(Vector2 Size, Vector3 Position, Quaternion Rotation);
