namespace Tarvenor.Services.SignOns;

/// Hears what became of a sign-in or sign-out.
public interface ISingleSignOnGameCallbacks
{
    void OnAuthenticationSuccess(SingleSignOnProvider provider);
    void OnAuthenticationFailed(SingleSignOnProvider provider, SingleSignOnError? error);
    void OnSignedOut(SingleSignOnProvider provider);
}
