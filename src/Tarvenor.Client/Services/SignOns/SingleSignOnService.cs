/*
 * Answers sign-in requests immediately from the client settings. `Init` must come first, because
 * results are reported only through the callbacks, which run before `Authenticate` or `SignOut`
 * returns.
 */
using Tarvenor.Frame;

namespace Tarvenor.Services.SignOns;

/// <summary>Stands in for a sign-in provider, which desktops do not have: it signs in the test account named in the settings.</summary>
public sealed class SingleSignOnService : ISingleSignOnService
{
    ISingleSignOnGameCallbacks? m_callbacks;
    /// <summary>
    /// Keeps its value after a sign-out; an empty `m_account` is what marks nobody as signed in.
    /// </summary>
    SingleSignOnProvider m_signedIn;
    string m_account = "";

    public bool IsAvailable => ClientSettings.Current.SignOnAccount.Length > 0;

    public void Init(ISingleSignOnGameCallbacks callbacks) => m_callbacks = callbacks;

    public void Authenticate(SingleSignOnConfig config)
    {
        if (!IsAvailable)
        {
            m_callbacks?.OnAuthenticationFailed(config.Provider, new(SingleSignOnErrorCode.Cancelled));
            return;
        }
        (m_signedIn, m_account) = (config.Provider, ClientSettings.Current.SignOnAccount);
        // Called after the fields are set, because `SingleSignOnManager` reads the player's id,
        // name and email inside this callback.
        m_callbacks?.OnAuthenticationSuccess(config.Provider);
    }

    public bool IsAuthenticated(SingleSignOnProvider provider) => m_account.Length > 0 && provider == m_signedIn;
    public string GetPlayerId(SingleSignOnProvider provider) => IsAuthenticated(provider) ? m_account : "";
    /// <summary>
    /// Takes the text before the first "@", or the whole account if it has none. Splitting an empty
    /// string still yields one empty element, so the index is valid when nobody is signed in.
    /// </summary>
    public string GetPlayerDisplayName(SingleSignOnProvider provider) => GetPlayerId(provider).Split('@')[0];
    public string GetPlayerEmail(SingleSignOnProvider provider) => GetPlayerId(provider);

    public void SignOut(SingleSignOnProvider provider)
    {
        if (IsAuthenticated(provider)) m_account = "";
        // Reported even if nobody was signed in, so a caller waiting for the sign-out still
        // continues.
        m_callbacks?.OnSignedOut(provider);
    }
}
