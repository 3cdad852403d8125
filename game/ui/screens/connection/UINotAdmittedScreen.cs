/*
 * Turns a connection result into the terms for the title and the text, and leads back to the
 * previous screen through its button.
 */
namespace Vortane.Core.UI.Screens.NotAdmitted;

/// <summary>Says why the player was not admitted to a server's battle, until they go back to the menu below.</summary>
[UIScreenTemplate("UINotAdmittedScreen")]
public sealed class UINotAdmittedScreen : UIScreen
{
    [Authored] private LocalText _title = null!;
    [Authored] private LocalText _words = null!;
    [Authored] private Button _backButton = null!;

    private IUIService _uiService = null!;

    [Inject]
    public void ComponentConstructor(IUIService uiService) => _uiService = uiService;

    public void Show(ClientConnectionResult result)
    {
        // These terms have another root and end in Description, so they don't fit the pattern used
        // below.
        if (result == ClientConnectionResult.DeclinedAsDamaged)
        {
            (_title.Term, _words.Term) = ("Content/Damaged/Title", "Content/Damaged/Description");
            return;
        }

        // A result without its own case falls to Gone; DeclinedByPlayersCount gives
        // Connection/Full/Title and Connection/Full/Words.
        var term = result switch
        {
            ClientConnectionResult.DeclinedAsPlaying => "Playing",
            ClientConnectionResult.DeclinedByPlayersCount => "Full",
            ClientConnectionResult.DeclinedByVersion => "Version",
            _ => "Gone",
        };
        _title.Term = $"Connection/{term}/Title";
        _words.Term = $"Connection/{term}/Words";
    }

    /// <summary>
    /// The delegate binds to the service at this moment, so injection has to come before it.
    /// </summary>
    protected override void WhenCreated() => _backButton.Clicked.Add(_uiService.ShowPrevious);
}
