namespace Vortane.Meta.Features.Rewarding.Model;

/// <summary>The groups that a random reward can be drawn from.</summary>
public enum RewardableType
{
    None = 0,
    EquipmentToken = 1,
}
