namespace Tarvenor.Net.Push;

/// <summary>What the application was doing when the push connection was given up.</summary>
public enum GiveUpState
{
    Login = 0,
    ApplicationResume = 1,
    InGame = 2,
}
