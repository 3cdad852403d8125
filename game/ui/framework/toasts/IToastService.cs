namespace Vortane.Core.UI.Toasters;

/// <summary>Says something in one line, over whatever is shown, and takes it away again.</summary>
public interface IToastService
{
    void Show(string message);

    void Show(string term, params ReadOnlySpan<TextValue> parameters);
}
