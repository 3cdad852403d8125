namespace Engine.Network;

/// <summary>The layer's own frames. Every other identifier is a message's.</summary>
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
