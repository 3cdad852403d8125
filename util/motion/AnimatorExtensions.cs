using Engine;

namespace Corestone.Runtime;

public static class AnimatorExtensions
{
    /// <summary>Returns to the first state and the default values, and updates the pose at once.</summary>
    public static void ResetToDefaultState(this Animator animator)
    {
        animator.Rebind();
        animator.Advance(0);
    }

    public static bool HasParameter(this Animator animator, string name) => animator.Has(name);

    /// <param name="hash">The result of <see cref="Animator.HashOf"/> for its name.</param>
    public static bool HasParameter(this Animator animator, int hash) => animator.Has(hash);
}
