using Engine;

namespace Corestone.Runtime.FSM;

/// <summary>A <see cref="StateMachineInstaller"/> for the installers that a scene lists.</summary>
public class StateMachineSceneInstaller : SceneInstaller
{
    public override void Install(Container container) => container.Install(new StateMachineInstaller());
}
