using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Logouts;
using Tarvenor.Net;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Frame.Gateways;

/// <summary>Logs in again without a word. If that does not help for long, it waits before the next time, and says so.</summary>
public sealed class SilentLogin : IPostConstruct
{
    const int AT_ONCE = 3;
    const float FIRST_PAUSE = 5, LONGEST_PAUSE = 60;
    const double QUIET_SECONDS = 30;

    int m_count;
    double m_last = double.NegativeInfinity;
    /// <summary>Set during a pause.</summary>
    Alarm m_next = null!;
    bool m_isUnderWay, m_hasTold, m_isNoticeOpen;
    /// <summary>The session has ended. Otherwise the login is only for a refused request, and the player can go on meanwhile.</summary>
    bool m_isShutOut;

    [Inject] public ILoginService LoginService { get; set; }
    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }
    [Inject] public GameErrorSignal GameErrorSignal { get; set; }
    [Inject] public SessionEnd SessionEnd { get; set; }
    [Inject] public GatewayRequestFailedSignal RequestFailedSignal { get; set; }
    [Inject] public ResponseLoginCredentialsVerifiedSignal VerifiedSignal { get; set; }

    public void PostConstruct()
    {
        m_next = new(RoutineRunner);
        VerifiedSignal.AddListener(_ => OnVerified());
        RequestFailedSignal.AddListener(OnRequestFailed);
    }

    void OnVerified()
    {
        m_isUnderWay = m_isShutOut = m_hasTold = false;
        m_next.Cancel();
        if (m_isNoticeOpen) UiView.MessageBox?.Close();
    }

    /// <summary>A login that got no answer is made again, one that the server refused only twice.</summary>
    void OnRequestFailed(GatewayRequestFailedData failed)
    {
        if (!m_isUnderWay || !failed.IsOfLogin) return;
        m_isUnderWay = false;
        if (failed.ErrorCode > 0 && ++LoginModel.FailedLoginAttempts >= GameConfig.MAX_LOGIN_ATTEMPTS) SessionEnd.GiveUp("the server refuses each new login");
        else Start(m_isShutOut);
    }

    /// <summary>All requests that an ended session fails share one login.</summary>
    /// <param name="isShutOut">False if the server has refused only one request: the player can go on, and need not hear of a pause.</param>
    public void Start(bool isShutOut = true)
    {
        bool canHurry = isShutOut && !m_isShutOut && m_next.IsSet;
        m_isShutOut |= isShutOut;
        if (canHurry) Hurry();
        else if (!m_isUnderWay && !LoginModel.IsLoginInProgress) LogInSoon();
        if (m_isShutOut && m_next.IsSet && !m_hasTold) TellOfOutage();
    }

    /// <summary>Whoever is shut out would be logged out during a longer pause.</summary>
    void LogInSoon()
    {
        m_isUnderWay = true;
        if (Time.Now - m_last > QUIET_SECONDS) m_count = 0;
        int pauses = ++m_count - AT_ONCE;
        if (pauses < 1) LogIn();
        else m_next.Set(m_isShutOut ? FIRST_PAUSE : Math.Min(FIRST_PAUSE * MathF.Pow(2, pauses - 1), LONGEST_PAUSE), LogIn);
    }

    /// <summary>Shortens a pause that has begun while the player could go on. It may have been long enough already.</summary>
    void Hurry()
    {
        float rest = FIRST_PAUSE - (float)(Time.Now - m_last);
        m_next.Cancel();
        if (rest > 0) m_next.Set(rest, LogIn);
        else LogIn();
    }

    /// <summary>The notice stays until the player or the next successful login closes it, or another box takes its place.</summary>
    void TellOfOutage()
    {
        m_hasTold = true;
        GameErrorSignal.Dispatch(new("base.errors.error", "base.errors.no_internet_connection", true, false, "", GameErrorCallbackType.None));
        if (UiView.MessageBox?.Box is not { IsOpen: true } box) return;
        m_isNoticeOpen = true;
        box.Closed += _ => m_isNoticeOpen = false;
    }

    /// <summary>Right after a login that failed the service still waits for its answer, and would drop the next one.</summary>
    void LogIn() => AnswerWatch.RunWhenFree(LoginService, () =>
    {
        m_last = Time.Now;
        if (LoginModel.IsLoggedIn) LoginService.Login(LoginModel.UserName, LoginModel.Password);
    });
}
