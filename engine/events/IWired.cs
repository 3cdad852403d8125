namespace Engine;

/// <summary>An event as content sees it, whatever its arguments are.</summary>
internal interface IWired
{
    Type Listener { get; }

    void Wire(Delegate listener);
}
