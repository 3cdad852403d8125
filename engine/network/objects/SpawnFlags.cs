namespace Engine.Network;

/// <summary>What an object is to the client that hears of it, and how it is found there.</summary>
[Flags]
internal enum SpawnFlags : byte
{
    None = 0,
    Player = 1,
    Owner = 2,
    OfScene = 4,
}
