namespace Engine;

/// <summary>Everything is on this machine already.</summary>
public sealed class LocalCore(ServiceLine line) : IOnlineCore
{
    public Task Start(string environment) => line.Cross("LocalCore.Start");
}
