namespace Tarvenor.Services.SignOns;

/// Signs the player in with an account of another provider.
public interface ISingleSignOnService
{
    /// False if this machine has no provider. An attempt then counts as cancelled.
    bool IsAvailable { get; }

    void Init(ISingleSignOnGameCallbacks callbacks);
    void Authenticate(SingleSignOnConfig config);
    bool IsAuthenticated(SingleSignOnProvider provider);
    /// This and the next two are empty while nobody is signed in.
    string GetPlayerId(SingleSignOnProvider provider);
    string GetPlayerDisplayName(SingleSignOnProvider provider);
    string GetPlayerEmail(SingleSignOnProvider provider);
    void SignOut(SingleSignOnProvider provider);
}
