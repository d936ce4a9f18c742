using Tarvenor.Services.Modules;

namespace Tarvenor.Services.SignOns;

/// <summary>Signs the player in and out. A new request replaces the callbacks of the previous one.</summary>
public sealed class SingleSignOnManager : ISingleSignOnGameCallbacks
{
    /// <summary>The account of the last successful sign-in.</summary>
    public readonly record struct SignInUserData(string Id, string Name, string Mail);

    static readonly SingleSignOnConfig s_config = new(SingleSignOnProvider.Google, Force: true, RequestSignature: false, RequestEmail: true);

    readonly ISingleSignOnService m_singleSignOnService;
    Action<SignInUserData>? m_cbSignInSuccess;
    Action<SingleSignOnErrorCode>? m_cbSignInFailed;
    Action? m_cbSignOutSuccess;

    static SingleSignOnManager() => Statics.OnReset(() => Instance = null);

    SingleSignOnManager(ISingleSignOnService service)
    {
        m_singleSignOnService = service;
        service.Init(this);
    }

    /// <summary>Created during the first start-up, and kept after a logout.</summary>
    public static SingleSignOnManager? Instance { get; private set; }

    public bool IsAvailable => m_singleSignOnService.IsAvailable;
    public bool IsAuthenticated => m_singleSignOnService.IsAuthenticated(s_config.Provider);

    /// <summary>Uses the service of the installed `SingleSignOnModule`.</summary>
    public static void Initialize() => Initialize(ModularityService.Instance.Get<SingleSignOnModule>().SingleSignOnService!);
    /// <summary>Only the first call has an effect.</summary>
    public static void Initialize(ISingleSignOnService service) => Instance ??= new(service);

    public void ConnectAndSignIn(Action<SignInUserData> succeeded, Action<SingleSignOnErrorCode> failed)
    {
        (m_cbSignInSuccess, m_cbSignInFailed) = (succeeded, failed);
        m_singleSignOnService.Authenticate(s_config);
    }

    public void SignOutAndDisconnect(Action? signedOut = null)
    {
        m_cbSignOutSuccess = signedOut;
        m_singleSignOnService.SignOut(s_config.Provider);
    }

    public void ResetCallbacks()
    {
        m_cbSignInSuccess = null;
        m_cbSignInFailed = null;
        m_cbSignOutSuccess = null;
    }

    public void OnAuthenticationSuccess(SingleSignOnProvider provider) => m_cbSignInSuccess?.Invoke(new(
        m_singleSignOnService.GetPlayerId(provider), m_singleSignOnService.GetPlayerDisplayName(provider), m_singleSignOnService.GetPlayerEmail(provider)));

    public void OnAuthenticationFailed(SingleSignOnProvider provider, SingleSignOnError? error)
    {
        var failed = m_cbSignInFailed;
        ResetCallbacks();       // before the callback, which may start a new request
        failed?.Invoke(error?.ErrorCode ?? SingleSignOnErrorCode.SignInFailed);
    }

    public void OnSignedOut(SingleSignOnProvider provider)
    {
        var signedOut = m_cbSignOutSuccess;
        ResetCallbacks();
        signedOut?.Invoke();
    }
}
