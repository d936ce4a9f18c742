namespace Tarvenor.Frame.Application;

/// Which buttons the error box offers.
public enum GameErrorCallbackType
{
    None = 0,
    SupportTool = 1,
    Retry = 2,
    AppStore = 3,
    SocialLoginReset = 4,
    CredentialsReset = 5,
}
