namespace Engine;

/// <summary>An event to which content can connect calls, independent of its arguments.</summary>
internal interface IWired
{
    Type Listener { get; }

    void Wire(Delegate listener);
}
