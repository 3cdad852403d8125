namespace Engine.Network;

/// <summary>Names a networked object of a scene: the scene's address, hashed, and its number among those of the scene.</summary>
internal readonly record struct ScenePlace(uint Scene, uint Number);
