/*
 * Turns the names of animator parameters into hashes, so that per-frame code such as
 * UnitAnimation.Animate passes numbers instead of strings. The properties are computed once, when
 * the class is initialised, while the ability methods build and hash a name on every call. A name
 * has to match the animator's parameter exactly.
 */
using System.Globalization;

namespace Vortane.Core.Battle.Client.Unit;

/// <summary>The parameters of units' animators.</summary>
public static class AnimatorKeys
{
    public static int Forward { get; } = Animator.HashOf("Forward");
    public static int Strafe { get; } = Animator.HashOf("Strafe");
    public static int MoveSpeedMultiplier { get; } = Animator.HashOf("MoveSpeedMultiplier");
    /// <summary>
    /// Set from ShootingLogic.InProcess, so it is about shooting; a melee strike uses a trigger and
    /// AttackState.
    /// </summary>
    public static int IsAttacking { get; } = Animator.HashOf("IsAttacking");
    public static int Reloading { get; } = Animator.HashOf("Reloading");
    public static int IsStun { get; } = Animator.HashOf("IsStun");
    public static int Dodge { get; } = Animator.HashOf("Dodge");
    public static int Death { get; } = Animator.HashOf("Death");

    /// <summary>For an ultimate during which the unit stands still.</summary>
    public static int Ultimate { get; } = Animator.HashOf("Ultimate");

    /// <summary>For an ultimate during which the unit can walk.</summary>
    public static int UltimateUpper { get; } = Animator.HashOf("UltimateUpper");

    public static int Respawn { get; } = Animator.HashOf("Respawn");
    public static int AttackState { get; } = Animator.HashOf("AttackState");
    public static int SingleAttack { get; } = Animator.HashOf("SingleAttack");
    public static int WeaponType { get; } = Animator.HashOf("WeaponType");
    /// <summary>
    /// HumanoidAnimation moves it from 0 to 1 in 0.1 seconds and back in a full second.
    /// </summary>
    public static int Aiming { get; } = Animator.HashOf("Aiming");
    public static int CycleOffset { get; } = Animator.HashOf("CycleOffset");
    public static int Upgrade { get; } = Animator.HashOf("Upgrade");

    /// <summary>
    /// Index 0 gives "Ability_0", whatever the regional settings are.
    /// </summary>
    public static string GetAbilityName(int index) => string.Create(CultureInfo.InvariantCulture, $"Ability_{index}");

    public static int GetAbility(int index) => Animator.HashOf(GetAbilityName(index));

    /// <summary>For an ability during which the unit can walk.</summary>
    public static int GetAbilityUpper(int index) => Animator.HashOf(GetAbilityName(index) + "_Upper");
}
