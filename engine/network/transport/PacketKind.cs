namespace Engine.Network;

/// <summary>The first byte of every datagram. Numbers are 8 bytes, little-endian; times 4.</summary>
internal enum PacketKind : byte
{
    /// <summary>Client: protocol, nonce, zeros up to <see cref="Handshake.HelloSize"/>.</summary>
    Hello = 1,

    /// <summary>Server: nonce, cookie.</summary>
    Cookie,

    /// <summary>Server: nonce, reason (1).</summary>
    Refused,

    /// <summary>Client: protocol, nonce, cookie. From here on the cookie is the session.</summary>
    Open,

    /// <summary>Session, segments.</summary>
    Data,

    /// <summary>Session, milliseconds. If the server checks a client's new address, a secret number (4) instead.</summary>
    Ping,

    /// <summary>Session, the ping's milliseconds or number.</summary>
    Pong,

    /// <summary>Session, reason (1).</summary>
    Close,
}
