namespace Tarvenor.Services.SignOns;

/// <summary>Receives the results of sign-ins and sign-outs.</summary>
public interface ISingleSignOnGameCallbacks
{
    void OnAuthenticationSuccess(SingleSignOnProvider provider);
    void OnAuthenticationFailed(SingleSignOnProvider provider, SingleSignOnError? error);
    void OnSignedOut(SingleSignOnProvider provider);
}
