namespace Vortane.Core.Battle;

/// <summary>A short message that a hero shows overhead.</summary>
public sealed class UnitEmotionConfig : EntityConfig
{
    /// <summary>The picture is shown in its original colours.</summary>
    [field: Authored] public bool IsColoredIcon { get; init; }

    /// <summary>Seconds.</summary>
    [field: Authored] public float ShowDuration { get; init; } = 4;

    [field: Authored] public Term Text { get; init; }
}
