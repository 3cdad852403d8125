namespace Engine;

/// <summary>Arranges its children in a row, from the left.</summary>
public sealed class RowGroup : LineGroup
{
    private protected override int Axis => 0;
}
