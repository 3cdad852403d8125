namespace Engine;

public enum ControlKind
{
    /// <summary>Every change counts, so pressing and releasing it within one tick is a full press.</summary>
    Button,

    /// <summary>Only the last value in a tick counts.</summary>
    Stick,

    /// <summary>All values in a tick are added up, and reset after it.</summary>
    Delta,
}
