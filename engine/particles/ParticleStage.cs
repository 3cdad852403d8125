namespace Engine;

/// <summary>Moves the particle systems on that play or have something in the air, once a tick.</summary>
internal sealed class ParticleStage
{
    private readonly Roll<ParticleSystem> _systems = new();
    private readonly List<ParticleSystem> _tree = [];

    public void Add(ParticleSystem system) => _systems.Add(system);

    public void Remove(ParticleSystem system) => _systems.Remove(system);

    /// <summary>A system and the active ones below it. The list holds until the next call.</summary>
    public List<ParticleSystem> Tree(ParticleSystem root)
    {
        _tree.Clear();
        root.SceneObject.GetAllBelow(_tree);
        return _tree;
    }

    public void Step(float seconds)
    {
        foreach (var system in _systems.Round())
        {
            if (system.IsWorking)
                system.Step(seconds);
        }
    }
}
