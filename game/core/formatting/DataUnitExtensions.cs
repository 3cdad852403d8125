namespace Vortane.Infrastructure;

public static class DataUnitExtensions
{
    public static string GetShortLocalizationTerm(this DataUnit unit) => $"Common/DataUnit/{unit}/Short";

    /// <summary>The unit's sign in the player's language.</summary>
    public static string LocalizeShort(this DataUnit unit) => new Term(unit.GetShortLocalizationTerm()).ToString();
}
