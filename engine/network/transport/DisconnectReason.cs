namespace Engine;

/// <summary>Why a connection ended, or why there never was one. The numbers travel.</summary>
public enum DisconnectReason : byte
{
    /// <summary>The other side left, or was asked to.</summary>
    Left,

    /// <summary>The server speaks another version of the protocol.</summary>
    OtherVersion,

    /// <summary>The server has as many players as it takes.</summary>
    ServerFull,

    /// <summary>The other side sent what none of ours sends.</summary>
    BadData,

    /// <summary>Too much is waiting for a peer that takes it too slowly.</summary>
    TooSlow,

    /// <summary>Nothing was heard for ten seconds.</summary>
    Silence,

    /// <summary>The host's name stands for no address.</summary>
    UnknownHost,

    /// <summary>No server answered at the address.</summary>
    NoAnswer,

    /// <summary>The same address connected anew.</summary>
    Replaced,
}
