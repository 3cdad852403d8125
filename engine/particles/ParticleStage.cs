namespace Engine;

internal sealed class ParticleStage
{
    private readonly Roll<ParticleSystem> _systems = new();

    public void Add(ParticleSystem system) => _systems.Add(system);

    public void Remove(ParticleSystem system) => _systems.Remove(system);

    public void Step(float seconds)
    {
        // Backwards, so that one that ends inside its own notice moves nobody who is still to come.
        for (var i = _systems.Items.Length - 1; i >= 0; i--)
        {
            if (i < _systems.Items.Length)
                _systems.Items[i].Step(seconds);
        }
    }
}
