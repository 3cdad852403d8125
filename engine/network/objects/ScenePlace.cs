namespace Engine.Network;

/// <summary>
/// Identifies a networked object of a scene: the hash of the scene's address, and the object's number in the scene.
/// </summary>
internal readonly record struct ScenePlace(uint Scene, uint Number);
