/*
 * Gives other code the parts of the display above a unit's head, as content has set them, and
 * holds no logic of its own. Setters are private, so callers drive the parts but can't replace
 * them. The nullable ones may be missing, so check them before use.
 */
namespace Vortane.Core.Battle.Client;

/// <summary>The display above a unit's head: name, bars and emotions.</summary>
public sealed class UnitStateView : SceneComponent
{
    /// <summary>Numbers float up from it.</summary>
    [field: Authored] public Transform FxContainer { get; private set; } = null!;

    [field: Authored] public Text UnitName { get; private set; } = null!;
    [field: Authored] public BarColorRepository NameColors { get; private set; } = null!;
    [field: Authored] public Bar HealthBar { get; private set; } = null!;
    [field: Authored] public BarAutoFader? BarAutoFader { get; private set; }
    /// <summary>
    /// Follows a unit only between its Init and Deinit.
    /// </summary>
    [field: Authored] public BulletsView? BulletsView { get; private set; }
    [field: Authored] public SegmentedBar? StaminaBar { get; private set; }
    [field: Authored] public Bar? ReanimationBar { get; private set; }
    [field: Authored] public UIEnemyEffectsView? EnemyEffectsView { get; private set; }
    [field: Authored] public UIEmotionMessage EmotionMessage { get; private set; } = null!;
    [field: Authored] public UIEffectMessage EffectMessage { get; private set; } = null!;
    [field: Authored] public Transform MessagesContainer { get; private set; } = null!;
}
