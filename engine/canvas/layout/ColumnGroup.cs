namespace Engine;

/// <summary>Children below each other, from the top.</summary>
public sealed class ColumnGroup : LineGroup
{
    private protected override int Axis => 1;
}
