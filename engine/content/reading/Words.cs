namespace Engine.Reading;

/// <summary>Suggests known words for a misspelled one.</summary>
internal static class Words
{
    private const int LongestWord = 100;

    /// <summary>" Known ones close to it: …", or an empty text if there are none.</summary>
    public static string Near(string word, IEnumerable<string> known)
    {
        if (word.Length > LongestWord)
            return "";
        var near = known.Distinct()
            .Select(other => (other, distance: Distance(word.ToLowerInvariant(), other.ToLowerInvariant())))
            .Where(pair => pair.distance <= Math.Max(2, word.Length / 3) && pair.distance < Math.Max(word.Length, pair.other.Length))
            .OrderBy(pair => pair.distance).ThenBy(pair => pair.other, StringComparer.Ordinal)
            .Take(3).Select(pair => $"'{pair.other}'").ToArray();
        return near.Length > 0 ? $" Known ones close to it: {string.Join(", ", near)}." : "";
    }

    /// <summary>The number of letters to insert, delete or replace to turn one word into the other.</summary>
    private static int Distance(string a, string b)
    {
        var row = new int[b.Length + 1];
        for (var j = 0; j <= b.Length; j++)
            row[j] = j;
        for (var i = 1; i <= a.Length; i++)
        {
            var before = row[0]++;
            for (var j = 1; j <= b.Length; j++)
            {
                var kept = before + (a[i - 1] == b[j - 1] ? 0 : 1);
                before = row[j];
                row[j] = Math.Min(kept, Math.Min(row[j], row[j - 1]) + 1);
            }
        }

        return row[^1];
    }
}
