/*
 * Grades cards from Common, the value of an unset config, to Exotic.
 */
namespace Vortane.Core.Features.Cards.Shared;

public enum CardRarity : byte
{
    Common = 0,
    Uncommon = 1,
    Rare = 2,
    Uniq = 3,
    Exotic = 4,
}
