using System.Text;

namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Everybody in a battle reads a player's name: whatever he calls himself, or a server calls him, it is one short line.</summary>
internal static class ShownName
{
    private const int LongestName = 30;

    public static string? Of(string? name) => name is null
        ? null
        : string.Concat(name.EnumerateRunes().Where(letter => !Rune.IsControl(letter) && letter.Value is not (0x2028 or 0x2029)).Take(LongestName));
}
