using System.Text;

namespace Vortane.Core.Network.Server;

/// <summary>Makes the heroes of players.</summary>
public sealed class PlayerFactory(PawnFactory pawnFactory, PlayersSpawnArea playersSpawnArea)
{
    private const int LongestName = 30;

    public UnitNetwork Create(IReadOnlyPlayer player, HeroDto heroDto)
    {
        var point = playersSpawnArea.GetSpawnPoint();
        return pawnFactory.Create(new PawnCreationDto(heroDto)
        {
            Position = point.Position,
            Rotation = point.Rotation,
            PlayerId = player.Id,
            Name = ToShownName(player.Name),
            AvatarId = player.AvatarId,
            Type = BattleUnitType.Player,
        });
    }

    /// <summary>Everybody reads it: whatever a client calls itself, it is one short line.</summary>
    private static string ToShownName(string name) =>
        string.Concat(name.EnumerateRunes().Where(letter => !Rune.IsControl(letter) && letter.Value is not (0x2028 or 0x2029)).Take(LongestName));
}
