/*
 * Joins a bonus's network identity and its state on one object and offers both through the shared
 * interface.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc cref="ISharedStreakBonus"/>
public sealed class StreakBonusCoreObject : SceneComponent, ISharedStreakBonus
{
    [Authored, Fill(From.Own)] private StreakBonusState _state = null!;
    [Authored, Fill(From.Own)] private NetObject _identity = null!;

    public StreakBonusState State => _state;

    public NetObject Identity => _identity;

    /// <summary>
    /// Callers that hold just the interface get null once this component is destroyed.
    /// </summary>
    SceneObject? ISceneObject.SceneObject => this.Exists() ? SceneObject : null;
    IReadOnlyStreakBonusState ISharedStreakBonus.State => _state;
}
