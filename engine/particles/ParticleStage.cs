namespace Engine;

/// <summary>Updates all particle systems that play or still have particles, once in each tick.</summary>
internal sealed class ParticleStage
{
    private readonly Roll<ParticleSystem> _systems = new();
    private readonly List<ParticleSystem> _tree = [];

    public void Add(ParticleSystem system) => _systems.Add(system);

    public void Remove(ParticleSystem system) => _systems.Remove(system);

    /// <summary>The system and all active ones below it. The list is valid until the next call.</summary>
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
