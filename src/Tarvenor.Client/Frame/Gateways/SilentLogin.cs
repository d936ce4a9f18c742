using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Logouts;
using Tarvenor.Net;

namespace Tarvenor.Frame.Gateways;

/// Logs in again without a word. If that does not help for long, it waits more and more before the next time, and says so.
public sealed class SilentLogin : IPostConstruct
{
    const int AT_ONCE = 3;
    const float FIRST_PAUSE = 5, LONGEST_PAUSE = 60;
    const double QUIET_SECONDS = 30;

    int m_count;
    double m_last = double.NegativeInfinity;
    bool m_isUnderWay;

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
        VerifiedSignal.AddListener(_ => m_isUnderWay = false);
        RequestFailedSignal.AddListener(OnRequestFailed);
    }

    /// A login that got no answer is made again, one that the server refused only twice.
    void OnRequestFailed(GatewayRequestFailedData failed)
    {
        if (!m_isUnderWay || !failed.IsOfLogin) return;
        m_isUnderWay = false;
        if (failed.ErrorCode > 0 && ++LoginModel.FailedLoginAttempts >= GameConfig.MAX_LOGIN_ATTEMPTS) SessionEnd.GiveUp("the server refuses each new login");
        else Start();
    }

    /// All requests that an ended session fails share one login.
    public void Start()
    {
        if (m_isUnderWay || LoginModel.IsLoginInProgress) return;
        m_isUnderWay = true;
        if (Time.Now - m_last > QUIET_SECONDS) m_count = 0;
        int pauses = ++m_count - AT_ONCE;
        if (pauses == 1) GameErrorSignal.Dispatch(new("base.errors.error", "base.errors.no_internet_connection", true, false, "", GameErrorCallbackType.None));
        if (pauses < 1) LogIn();
        else RoutineRunner.DelayedCall(Math.Min(FIRST_PAUSE * MathF.Pow(2, pauses - 1), LONGEST_PAUSE), LogIn);
    }

    /// Right after a login that failed the service still waits for its answer, and would drop the next one.
    void LogIn() => AnswerWatch.RunWhenFree(LoginService, () =>
    {
        m_last = Time.Now;
        if (LoginModel.IsLoggedIn) LoginService.Login(LoginModel.UserName, LoginModel.Password);
    });
}
