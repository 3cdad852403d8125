using Engine;

namespace Corestone.Runtime;

public static class AnimatorExtensions
{
    /// <summary>Back to the first state and the default values; the pose shows it at once.</summary>
    public static void ResetToDefaultState(this Animator animator)
    {
        animator.Rebind();
        animator.Advance(0);
    }

    public static bool HasParameter(this Animator animator, string name) => animator.Has(name);

    /// <param name="hash">The name as <see cref="Animator.HashOf"/> gives it.</param>
    public static bool HasParameter(this Animator animator, int hash) => animator.Has(hash);
}
