using Engine;

namespace Corestone.Runtime.FSM;

/// <summary>The <see cref="StateMachineInstaller"/> for a scene that lists its installers.</summary>
public class StateMachineSceneInstaller : SceneInstaller
{
    public override void Install(Container container) => container.Install(new StateMachineInstaller());
}
