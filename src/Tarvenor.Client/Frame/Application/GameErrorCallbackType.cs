namespace Tarvenor.Frame.Application;

/// <summary>Which buttons the error box offers.</summary>
public enum GameErrorCallbackType
{
    None = 0,
    SupportTool = 1,
    Retry = 2,
    AppStore = 3,
    SocialLoginReset = 4,
    CredentialsReset = 5,
}
