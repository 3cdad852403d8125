namespace Engine.Desktop;

/// <summary>The parts of a frame, in this order.</summary>
public enum FramePart
{
    /// <summary>The tick of the world, until everything is ready to be drawn.</summary>
    Game,

    /// <summary>Finding the visible objects and sending their data to the graphics card.</summary>
    Collecting,
    Shadows,
    Meshes,

    /// <summary>Shapes on the ground and transparent objects, including particles, and the labels in the scene.</summary>
    Effects,
    Interface,

    /// <summary>Waiting until the picture is on the screen.</summary>
    Showing,
}
