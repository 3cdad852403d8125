namespace Vortane.Meta.Features.Player;

/// <summary>A rule for nicknames.</summary>
public abstract class PlayerNicknameValidator : Asset
{
    /// <summary>Shown when the nickname is refused.</summary>
    [field: Authored] public Term ErrorMessage { get; init; }

    public abstract bool Validate(string nickname);
}
