namespace Tarvenor.Services.SignOns;

/// Signs the player in with an account of an external provider.
public interface ISingleSignOnService
{
    /// False if this device has no provider. `Authenticate` then fails with `Cancelled`.
    bool IsAvailable { get; }

    void Init(ISingleSignOnGameCallbacks callbacks);
    void Authenticate(SingleSignOnConfig config);
    bool IsAuthenticated(SingleSignOnProvider provider);
    /// This and the next two methods return an empty string while nobody is signed in.
    string GetPlayerId(SingleSignOnProvider provider);
    string GetPlayerDisplayName(SingleSignOnProvider provider);
    string GetPlayerEmail(SingleSignOnProvider provider);
    void SignOut(SingleSignOnProvider provider);
}
