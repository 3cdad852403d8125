namespace Engine;

/// <summary>What a track of a clip moves.</summary>
public enum ClipProperty
{
    Position,

    /// <summary>Degrees about x, y and z.</summary>
    Rotation,
    Scale,

    /// <summary>The object's active flag: 0 is off.</summary>
    Active,

    /// <summary>Red, green and blue of whatever on the object has a colour.</summary>
    Color,

    /// <summary>The alpha of whatever on the object has one, as x.</summary>
    Alpha,
}
