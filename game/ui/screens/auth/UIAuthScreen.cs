/*
 * Turns a button press into the result of a task that the caller awaits. The task completes once
 * per instance, so asking again returns the same answer.
 */
namespace Vortane.Core.UI.Screens.Auth;

/// <summary>Lets the player choose how to sign in; the first button pressed counts.</summary>
[UIScreenTemplate("UIAuthScreen")]
public sealed class UIAuthScreen : UIScreen
{
    [Authored] private Button _platformAccountAuthButton = null!;
    [Authored] private Button _anonymousAuthButton = null!;

    private readonly TaskCompletionSource<AuthType> _tcs = new();

    public Task<AuthType> GetAuthTypeAsync() => _tcs.Task;

    protected override void WhenCreated()
    {
        _platformAccountAuthButton.Clicked.Add(ChoosePlatformAccount);
        _anonymousAuthButton.Clicked.Add(ChooseAnonymous);
    }

    /// <summary>
    /// TrySetResult ignores a second press, where SetResult would throw.
    /// </summary>
    private void ChoosePlatformAccount() => _tcs.TrySetResult(AuthType.PlatformAccount);

    private void ChooseAnonymous() => _tcs.TrySetResult(AuthType.Anonymous);
}
