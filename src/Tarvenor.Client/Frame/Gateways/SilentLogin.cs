using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logins;

namespace Tarvenor.Frame.Gateways;

/// Logs in again without a word. If that does not help for long, it waits more and more before the next time, and says so.
public sealed class SilentLogin
{
    const int AT_ONCE = 3;
    const float FIRST_PAUSE = 5, LONGEST_PAUSE = 60;
    const double QUIET_SECONDS = 30;

    int m_count;
    double m_last = double.NegativeInfinity;
    bool m_waits;

    [Inject] public ILoginService LoginService { get; set; }
    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }
    [Inject] public GameErrorSignal GameErrorSignal { get; set; }

    public void Start()
    {
        if (m_waits) return;
        if (Time.Now - m_last > QUIET_SECONDS) m_count = 0;
        m_last = Time.Now;
        if (++m_count <= AT_ONCE)
        {
            LogIn();
            return;
        }
        if (m_count == AT_ONCE + 1) GameErrorSignal.Dispatch(new("base.errors.error", "base.errors.no_internet_connection", true, false, "", GameErrorCallbackType.None));
        float pause = Math.Min(FIRST_PAUSE * MathF.Pow(2, m_count - AT_ONCE - 1), LONGEST_PAUSE);
        m_waits = true;
        RoutineRunner.DelayedCall(pause, () =>
        {
            m_waits = false;
            m_last = Time.Now;
            if (LoginModel.IsLoggedIn) LogIn();
        });
    }

    void LogIn() => LoginService.Login(LoginModel.UserName, LoginModel.Password);
}
