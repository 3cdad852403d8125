namespace Engine;

/// <summary>The reason why a connection ended or couldn't be opened. The numbers are sent over the network.</summary>
public enum DisconnectReason : byte
{
    /// <summary>The other side left, or was asked to.</summary>
    Left,

    /// <summary>The server speaks another version of the protocol.</summary>
    OtherVersion,

    /// <summary>The server has its maximum number of players.</summary>
    ServerFull,

    /// <summary>The other side has sent invalid data.</summary>
    BadData,

    /// <summary>Too much data was waiting for a peer that receives too slowly.</summary>
    TooSlow,

    /// <summary>Nothing was heard for ten seconds.</summary>
    Silence,

    /// <summary>The host name has no address.</summary>
    UnknownHost,

    /// <summary>No server answered at the address.</summary>
    NoAnswer,

    /// <summary>The same address has opened a new connection.</summary>
    Replaced,
}
