namespace Engine;

/// <summary>Where to look, in this order.</summary>
[Flags]
public enum From
{
    Own = 1,
    Children = 2,
    Parents = 4,
}

/// <summary>
/// Sets a reference to a component that content has left out: the first one found. A list takes all of them; one that
/// is authored as empty stays empty.
/// </summary>
/// <param name="inactive">Finds components on inactive objects too.</param>
[AttributeUsage(AttributeTargets.Field)]
public sealed class FillAttribute(From from, bool inactive = false) : Attribute
{
    public From From => from;

    public bool Inactive => inactive;
}
