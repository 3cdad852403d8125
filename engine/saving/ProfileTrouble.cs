namespace Engine;

/// <summary>A problem with stored progress that the player has to know about, and the file concerned.</summary>
public sealed record ProfileTrouble(ProfileFault Fault, string Path);

public enum ProfileFault
{
    /// <summary>The old file can't be read and is kept as this one. The player begins anew.</summary>
    Damaged,

    /// <summary>
    /// Records in this file can't be read. They stay there but belong to no player, and what
    /// they were about begins anew.
    /// </summary>
    PartlyDamaged,

    /// <summary>This file can't be written.</summary>
    NotKept,

    /// <summary>This file can neither be read nor written.</summary>
    NeitherReadNorKept,
}
