namespace Vortane.Core.Battle.Server.Systems.DDA;

/// <summary>Finds the values for a level.</summary>
public static class DdaSetFinder
{
    /// <summary>
    /// Returns the values of the highest level that is not above the given one, else of the lowest. False if there are
    /// none.
    /// </summary>
    public static bool TryFindNearest<T>(int ddaLevel, IReadOnlyList<T> levelSets, [MaybeNullWhen(false)] out T set) where T : IDdaLevelSet
    {
        ArgumentNullException.ThrowIfNull(levelSets);
        set = default;
        if (levelSets.Count == 0)
            return false;
        set = SortSets(levelSets).First();
        foreach (var next in SortSets(levelSets))
        {
            if (next.DdaLevel <= ddaLevel)
                set = next;
        }

        return true;
    }

    public static IEnumerable<T> SortSets<T>(IEnumerable<T> levelSets) where T : IDdaLevelSet => levelSets.OrderBy(set => set.DdaLevel);
}
