namespace Tarvenor.Services.SignOns;

/// <summary>Signs the player in with an account of an external provider.</summary>
public interface ISingleSignOnService
{
    /// <summary>False if this device has no provider. `Authenticate` then fails with `Cancelled`.</summary>
    bool IsAvailable { get; }

    void Init(ISingleSignOnGameCallbacks callbacks);
    void Authenticate(SingleSignOnConfig config);
    bool IsAuthenticated(SingleSignOnProvider provider);
    /// <summary>This and the next two methods return an empty string while nobody is signed in.</summary>
    string GetPlayerId(SingleSignOnProvider provider);
    string GetPlayerDisplayName(SingleSignOnProvider provider);
    string GetPlayerEmail(SingleSignOnProvider provider);
    void SignOut(SingleSignOnProvider provider);
}
