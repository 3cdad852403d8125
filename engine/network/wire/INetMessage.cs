namespace Engine;

/// <summary>
/// Marks a record that is sent as a message, from a client to its server or back. All of them are known at the start,
/// so two messages with the same identifier are found then.
/// </summary>
public interface INetMessage;
