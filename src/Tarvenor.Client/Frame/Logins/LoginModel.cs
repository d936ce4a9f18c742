namespace Tarvenor.Frame.Logins;

/// <summary>The session with the game server: where, as whom, and whether it stands.</summary>
public sealed class LoginModel : TvModel
{
    readonly Dictionary<string, string> m_cookies = [];
    bool m_isLoginInProgress;

    [Inject] public LoginModelInitializedSignal InitializedSignal { get; set; }
    [Inject] public LoginModelChangedSignal ChangedSignal { get; set; }
    [Inject] public LoginInProgressSignal LoginInProgressSignal { get; set; }

    public string UserName { get; set => field = value?.Trim() ?? ""; } = "";
    public string Password { get; set => field = value?.Trim() ?? ""; } = "";
    public string HostName { get; set; } = "";
    public bool IsGuest { get; set; }

    /// <summary>Silent logins in a row that the server has refused.</summary>
    public int FailedLoginAttempts { get; set; }
    public bool IsLoggedIn { get; private set; }
    public bool IsLoggedInCompletedAndDynamicDataRecieved { get; set; }
    public Version ApiVersion { get; private set; } = new(0, 0);

    /// <summary>Most requests are refused meanwhile.</summary>
    public bool IsLoginInProgress
    {
        get => m_isLoginInProgress;
        set
        {
            if (value == m_isLoginInProgress) return;
            m_isLoginInProgress = value;
            LoginInProgressSignal.Dispatch(value);
        }
    }

    /// <summary>Starts a session with what the server sent: its cookies as they stand in the header, and its version.</summary>
    public void Initialize(string cookie, string apiVersion)
    {
        Reset();
        IsLoggedIn = true;
        if (cookie.Length > 0)
            foreach (string pair in cookie.Split(';')) AddCookie(pair);
        ApiVersion = Version.TryParse(apiVersion, out var version) ? version : new(0, 0);
        InitializedSignal.Dispatch();
        ChangedSignal.Dispatch();
    }

    public void Reset()
    {
        m_cookies.Clear();
        IsLoggedIn = IsLoggedInCompletedAndDynamicDataRecieved = false;
        m_isLoginInProgress = false;            // tells nobody
        FailedLoginAttempts = 0;
        ChangedSignal.Dispatch();
    }

    public void Logout() => Reset();

    public string? GetCookieValue(string name) => m_cookies.GetValueOrDefault(name.ToUpperInvariant());

    /// <summary>The first of two cookies with one name holds. A name behind a blank keeps the blank.</summary>
    void AddCookie(string pair)
    {
        string[] pieces = pair.Split('=');
        m_cookies.TryAdd(pieces[0].ToUpperInvariant(), pieces.Length > 1 ? pieces[1] : "");
    }
}
