/*
 * Makes the stage id authored in the scene readable for other code.
 */
namespace Vortane.Core;

public class TutorialRunner : SceneComponent
{
    [Authored] private string _stageId = "";

    public string StageId => _stageId;
}
