namespace Engine.Network;

/// <summary>
/// Says whether an object is the receiver's player, whether the receiver owns it, and whether it is part of a scene.
/// </summary>
[Flags]
internal enum SpawnFlags : byte
{
    None = 0,
    Player = 1,
    Owner = 2,
    OfScene = 4,
}
