/*
 * Reports each stage as not completed, whatever the id.
 */
namespace Vortane.Core;

public sealed class TutorialService
{
    public bool IsStageCompleted(string id) => false;
}
