namespace Engine;

/// <summary>What a client's spawn handler learns about the object that it is to provide. Its state comes afterwards.</summary>
public readonly record struct SpawnMessage(uint NetId, uint AssetId, Vector3 Position, Quaternion Rotation, Vector3 LocalScale);
