/*
 * The numbers are explicit, so reordering the members changes no value.
 */
namespace Vortane.Core.Battle;

public enum UnitEffectTarget
{
    Self = 1,
    Target = 5,
    EnemiesInRadius = 2,
    FriendsInRadius = 3,
    SelfAndFriendsInRadius = 4,
}
