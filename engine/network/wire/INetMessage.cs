namespace Engine;

/// <summary>
/// Marks a record that is sent on its own, from a client to its server or back. All of them are known at the start,
/// so two that would share an identifier are found there.
/// </summary>
public interface INetMessage;
