using System.Text;

namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// All players in a battle read a player's name: whatever the player or a server has entered, it becomes one short
/// line.
/// </summary>
internal static class ShownName
{
    private const int LongestName = 30;

    public static string? Of(string? name) => name is null
        ? null
        : string.Concat(name.EnumerateRunes().Where(letter => !Rune.IsControl(letter) && letter.Value is not (0x2028 or 0x2029)).Take(LongestName));
}
