namespace Engine;

/// <summary>The data with which a client's spawn handler creates an object. The object's state is read afterwards.</summary>
public readonly record struct SpawnMessage(uint NetId, uint AssetId, Vector3 Position, Quaternion Rotation, Vector3 LocalScale);
