namespace Vortane.Core.Network.Shared;

/// <summary>A card that a unit begins the battle with.</summary>
public readonly record struct CardDto
{
    public CardDto(CardConfig config, byte level) => (Level, Config) = (level, config);

    public byte Level { get; init; }

    public CardConfig Config { get; init; }
}
