namespace Tarvenor.Net.Push;

/// What the application was doing when the push connection was given up.
public enum GiveUpState
{
    Login = 0,
    ApplicationResume = 1,
    InGame = 2,
}
