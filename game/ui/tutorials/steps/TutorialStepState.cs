namespace Vortane.Core;

public enum TutorialStepState
{
    None = 0,
    Running = 1,
    Complete = 2,
}
