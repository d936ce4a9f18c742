namespace Tarvenor.Services.SignOns;

/// Receives the results of sign-ins and sign-outs.
public interface ISingleSignOnGameCallbacks
{
    void OnAuthenticationSuccess(SingleSignOnProvider provider);
    void OnAuthenticationFailed(SingleSignOnProvider provider, SingleSignOnError? error);
    void OnSignedOut(SingleSignOnProvider provider);
}
