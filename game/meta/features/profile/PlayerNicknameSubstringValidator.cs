/*
 * Refuses a nickname that contains one of the authored keywords. The comparison is ordinal, so
 * case matters; without keywords every nickname passes.
 */
namespace Vortane.Meta.Features.Player;

public sealed class PlayerNicknameSubstringValidator : PlayerNicknameValidator
{
    [Authored] private string[] _forbiddenKeywords = [];

    public override bool Validate(string nickname) => !_forbiddenKeywords.Any(keyword => nickname.Contains(keyword, StringComparison.Ordinal));
}
