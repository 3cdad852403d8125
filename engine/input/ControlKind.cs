namespace Engine;

public enum ControlKind
{
    /// <summary>Every edge counts, so down and up within one tick is a full press.</summary>
    Button,

    /// <summary>Of several writes in a tick the last one holds.</summary>
    Stick,

    /// <summary>Writes are summed and live for one tick.</summary>
    Delta,
}
