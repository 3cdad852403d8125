namespace Vortane.Core.Network.Server;

/// <summary>What the server needs to make a unit.</summary>
public struct PawnCreationDto(HeroDto dto)
{
    private readonly HeroDto _dto = dto;

    public readonly int Level => _dto.Level;
    public readonly UnitConfig Config => _dto.Config;
    public readonly IReadOnlyList<EquipmentDto> Equipments => _dto.Equipments;

    /// <summary>Null for a unit without a parent.</summary>
    public Transform? Container { get; set; }

    public Vector3 Position { get; set; }
    public Quaternion Rotation { get; set; }
    public int SpawnScore { get; set; }
    public BattleUnitType Type { get; set; }
    public string? PlayerId { get; set; }

    /// <summary>It is on the players' side, but steered by the AI.</summary>
    public bool IsAllyBot { get; set; }

    public string? Name { get; set; }
    public string? AvatarId { get; set; }
}
