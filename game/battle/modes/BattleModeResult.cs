namespace Vortane.Core.Features.Mode.Shared;

/// <summary>How a battle has ended.</summary>
public enum BattleModeResult : byte
{
    None = 0,
    Fail = 1,
    Win = 2,
    Leaved = 3,
}
