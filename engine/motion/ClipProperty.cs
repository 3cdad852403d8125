namespace Engine;

/// <summary>The property that a track of a clip changes.</summary>
public enum ClipProperty
{
    Position,

    /// <summary>In degrees about x, y and z.</summary>
    Rotation,
    Scale,

    /// <summary>Whether the object is active; 0 is off.</summary>
    Active,

    /// <summary>The red, green and blue of all components on the object that have a colour.</summary>
    Color,

    /// <summary>The alpha of all components on the object that have one, as x.</summary>
    Alpha,
}
