/*
 * Accepts a nickname whose length lies between two authored bounds, both included.
 */
namespace Vortane.Meta.Features.Player;

public sealed class PlayerNicknameLengthValidator : PlayerNicknameValidator
{
    [Authored] private int _minLength = 2;
    [Authored] private int _maxLength = 30;

    /// <summary>
    /// Length counts UTF-16 units, so a character beyond U+FFFF counts as two.
    /// </summary>
    public override bool Validate(string nickname) => _minLength <= nickname.Length && nickname.Length <= _maxLength;
}
