namespace Vortane.Meta.Features.Player;

/// <summary>A rule for nicknames.</summary>
public abstract class PlayerNicknameValidator : Asset
{
    /// <summary>Told to whom it stops.</summary>
    [field: Authored] public Term ErrorMessage { get; init; }

    public abstract bool Validate(string nickname);
}

public sealed class PlayerNicknameLengthValidator : PlayerNicknameValidator
{
    [Authored] private int _minLength = 2;
    [Authored] private int _maxLength = 30;

    public override bool Validate(string nickname) => _minLength <= nickname.Length && nickname.Length <= _maxLength;
}

public sealed class PlayerNicknameSubstringValidator : PlayerNicknameValidator
{
    [Authored] private string[] _forbiddenKeywords = [];

    public override bool Validate(string nickname) => !_forbiddenKeywords.Any(keyword => nickname.Contains(keyword, StringComparison.Ordinal));
}
