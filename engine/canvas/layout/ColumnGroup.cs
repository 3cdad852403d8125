namespace Engine;

/// <summary>Arranges its children in a column, from the top.</summary>
public sealed class ColumnGroup : LineGroup
{
    private protected override int Axis => 1;
}
