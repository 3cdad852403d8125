namespace Engine.Network;

/// <summary>The identifiers of the network's own frames. All others are those of messages.</summary>
internal enum FrameKind : ushort
{
    Spawn = 1,
    State,
    Call,
    Unspawn,
    BatchBegins,
    BatchEnds,
    Ownership,
}
