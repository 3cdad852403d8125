namespace Engine;

/// <summary>Children side by side, from the left.</summary>
public sealed class RowGroup : LineGroup
{
    private protected override int Axis => 0;
}
