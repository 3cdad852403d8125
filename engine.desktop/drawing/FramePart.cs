namespace Engine.Desktop;

/// <summary>What a frame consists of, in this order.</summary>
public enum FramePart
{
    /// <summary>The world's own work, up to the moment when all is ready to be drawn.</summary>
    Game,

    /// <summary>Finding out what is to be seen, and telling the graphics card.</summary>
    Collecting,
    Shadows,
    Meshes,

    /// <summary>What lies on the ground or lets light through, particles among it, and the labels of the scene.</summary>
    Effects,
    Interface,

    /// <summary>Until the picture is on the screen.</summary>
    Showing,
}
