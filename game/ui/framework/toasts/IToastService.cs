namespace Vortane.Core.UI.Toasters;

/// <summary>Shows a short message over everything else, and hides it again.</summary>
public interface IToastService
{
    void Show(string message);

    void Show(string term, params ReadOnlySpan<TextValue> parameters);
}
